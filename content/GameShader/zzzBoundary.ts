import { Component, register } from 'engine';

/** Marks a wall, and does nothing. */
export class zzzBoundary extends Component {}

register('zzzBoundary', zzzBoundary);
