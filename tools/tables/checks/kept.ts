/*
 * Finds what client modules declare under a name that occurs just once in the sources, which is
 * the declaration itself. keptNames first counts the words of all sources, then has declared parse
 * the client modules and looks their names up in that count. The list of kept names excuses a
 * finding, and its own entries are held against the sources in turn. Paths are relative, so this
 * has to run from the folder that holds client and its neighbours.
 */
import { readdirSync, readFileSync } from 'node:fs';
import ts from 'typescript';

const list = 'client/kept.md';
const below = (room: string) =>
  readdirSync(room, { recursive: true, encoding: 'utf8' }).map((path) => `${room}/${path}`);
const isSource = (path: string) => /(?<!\.test|\.config)\.ts$/.test(path) && !path.includes('/testing/');

const nameOf = ({ name }: ts.NamedDeclaration) => (name && ts.isIdentifier(name) ? name.text : '');
/**
 * An override is reached by the name in its base class, and a private member has no users
 * elsewhere, so both stay out.
 */
const closed = ts.ModifierFlags.Private | ts.ModifierFlags.Override;

/** What a module declares, with the open members of its classes and enums. */
function declared(text: string): string[] {
  const { statements } = ts.createSourceFile('', text, ts.ScriptTarget.Latest);
  return statements.flatMap((one) => {
    if (ts.isVariableStatement(one)) return one.declarationList.declarations.map(nameOf);
    if (ts.isFunctionDeclaration(one)) return [nameOf(one)];
    if (ts.isEnumDeclaration(one)) return [one, ...one.members].map(nameOf);
    if (!ts.isClassDeclaration(one)) return [];
    return [one, ...one.members.filter((it) => !(ts.getCombinedModifierFlags(it) & closed))].map(nameOf);
  });
}

/** Names that only others use and the list of kept names lacks, and what it names in vain. */
export function keptNames(): string[] {
  const paths = ['client', 'content', 'engine', 'server', 'tools'].flatMap(below);
  const sources = [...readdirSync('.'), ...paths]
    .filter(isSource)
    .map((path) => [path, readFileSync(path, 'utf8')]);
  // Comments and strings count as well, and so does an unrelated thing of the same name: one more
  // mention anywhere makes a name used.
  const words = new Map<string, number>();
  for (const [, text] of sources)
    for (const [word] of text.matchAll(/[\w$]+/g)) words.set(word, (words.get(word) ?? 0) + 1);
  // `lbl_${row}` uses `lbl_1`.
  const stems = sources.flatMap(([, text]) => [...text.matchAll(/`(\w+)\$\{/g)].map(([, stem]) => stem));

  const findings: string[] = [];
  const kept = new Map<string, string[]>();
  for (const [, place, names] of readFileSync(list, 'utf8').matchAll(/^- `([^`]+)`: (.*)$/gm))
    kept.set(
      `client/${place}`,
      [...names.matchAll(/`(?:\w+\.)?(\w+)`/g)].map(([, name]) => name),
    );
  for (const [place, names] of kept) {
    const text = sources.find(([path]) => path === `${place}.ts`)?.[1];
    // A place that is no source itself is a folder, listed with its closing slash, and its names
    // are modules in it.
    const isThere = (name: string) =>
      text === undefined ? paths.includes(`${place}${name}.ts`) : new RegExp(`\\b${name}\\b`).test(text);
    for (const name of names) if (!isThere(name)) findings.push(`${list}: ${place} has no ${name}`);
  }
  for (const [path, text] of sources) {
    const [, folder, module] = /^(client\/.*?)([^/]+)\.ts$/.exec(path) ?? [];
    if (!folder || kept.get(folder)?.includes(module)) continue;
    for (const name of declared(text)) {
      // `lbl_12` loses its digits and matches the stem `lbl_`.
      const isUsed = words.get(name) !== 1 || stems.includes(name.replace(/\d+$/, ''));
      if (!isUsed && !kept.get(folder + module)?.includes(name))
        findings.push(
          `${path}: ${name} has no user here. Delete it, or name it in ${list} if others need it`,
        );
    }
  }
  return findings;
}
