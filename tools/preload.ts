import { readFileSync } from 'node:fs';
import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite';
import type { PictureIndex } from 'engine/bundles/pictures';

/** The game, and the bundles of content that the first screens are made of. */
const modules = /\/(game|content\/(YuZhiTi\/first|(resources|TeXiao|Audio|GamePictures)\/index))\.ts$/;
const fonts = /(exo-2-latin-800-italic|roboto-condensed-latin-[68]00-normal)-.*\.woff2$/;
const pages = /^(resources-(kit|title|login)|GamePictures-servers)/;

const link = (attrs: Record<string, string>): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: { crossorigin: true, ...attrs },
  injectTo: 'head',
});

/** Lets browsers fetch at once what the first screen needs. Else each thing is found when the one before it has run. */
export function preload(): Plugin {
  return {
    name: 'preload',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      handler(html, { bundle = {} }) {
        const files = Object.values(bundle);
        const chunks = files.filter((file): file is Rolldown.OutputChunk => file.type === 'chunk');
        const scripts = new Set<string>();
        const add = (chunk: Rolldown.OutputChunk): void => {
          if (scripts.has(chunk.fileName)) return;
          scripts.add(chunk.fileName);
          for (const file of chunk.imports) add(chunks.find(({ fileName }) => fileName === file)!);
        };
        chunks.filter(({ facadeModuleId }) => modules.test(facadeModuleId ?? '')).forEach(add);
        const index = JSON.parse(readFileSync('.cache/public/content/pictures.json', 'utf8')) as PictureIndex;
        const pictures = index.pages.map(({ file }) => file).filter((file) => pages.test(file));
        const tags = [
          ...[...scripts]
            .filter((file) => !html.includes(file))
            .map((file) => link({ rel: 'modulepreload', href: `/${file}` })),
          ...files
            .filter(({ fileName }) => fonts.test(fileName))
            .map(({ fileName }) => link({ rel: 'preload', as: 'font', href: `/${fileName}` })),
          ...['pictures.json', ...pictures].map((file) =>
            link({ rel: 'preload', as: 'fetch', href: `/content/${file}` }),
          ),
        ];
        // Browsers show nothing of what follows a style sheet before it has come.
        const [sheet = ''] = /<link rel="stylesheet".*>/.exec(html) ?? [];
        return { html: html.replace(sheet, '').replace('</body>', `${sheet}</body>`), tags };
      },
    },
  };
}
