import { Component, type Label, register } from 'engine';

/** A component to start from. */
export default class TestGoAction extends Component {
  textLabel: Label | null = null;
  text = 'hello';
}

register('TestGoAction', TestGoAction);
