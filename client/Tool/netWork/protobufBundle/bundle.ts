import { type AnyMessageClass, createMessageClass } from './createMessageClass';
import type { Bundle } from './Message';
import { schema } from './schema';

type Root = { [name: string]: Root | AnyMessageClass };

/** Each class is made when it is first asked for: there are hundreds, and the start needs a few. */
function build(): Root {
  const classes = new Map<string, () => AnyMessageClass>();
  const root: Root = {};
  for (const [packageName, messages] of Object.entries(schema)) {
    let place = root;
    for (const part of packageName.split('.')) place = (place[part] ??= {}) as Root;
    for (const [name, declaration] of Object.entries(messages)) {
      const fullName = `${packageName}.${name}`;
      let made: AnyMessageClass | undefined;
      const get = () =>
        (made ??= createMessageClass(fullName, declaration, (other) => classes.get(other)!()));
      classes.set(fullName, get);
      Object.defineProperty(place, name, { get, enumerable: true });
    }
  }
  return root;
}

/** The message classes of the game server's protocol: `bundle.item.ItemInfo.decode(bytes)`. */
export const bundle = build() as unknown as Bundle;
