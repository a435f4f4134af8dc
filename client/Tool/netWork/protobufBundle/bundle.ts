import { type AnyMessageClass, createMessageClass } from './createMessageClass';
import type { Bundle } from './Message';
import { schema } from './schema';

type Root = { [name: string]: Root | AnyMessageClass };

function build(): Root {
  const classes = new Map<string, AnyMessageClass>();
  const root: Root = {};
  for (const [packageName, messages] of Object.entries(schema)) {
    let place = root;
    for (const part of packageName.split('.')) place = (place[part] ??= {}) as Root;
    for (const [name, declaration] of Object.entries(messages)) {
      const fullName = `${packageName}.${name}`;
      place[name] = createMessageClass(fullName, declaration, (other) => classes.get(other)!);
      classes.set(fullName, place[name]);
    }
  }
  return root;
}

/** The message classes of the game server's protocol: `bundle.item.ItemInfo.decode(bytes)`. */
export const bundle = build() as unknown as Bundle;
