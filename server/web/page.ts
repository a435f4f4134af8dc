/** A page in the game's colours. */
export const page = (title: string, content: string, language = 'en') => `<!doctype html>
<html lang="${language}">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>Corvane Strike: ${title}</title>
  <style>
    body { margin: 0; min-height: 100vh; display: grid; place-content: center; text-align: center;
      font: 1.2rem system-ui, sans-serif; color: #d8f4ff; background: #0c1a2b; }
    h1 { font-size: 1.5rem; overflow-wrap: anywhere; hyphens: auto; }
    button { font: inherit; font-weight: 700; padding: 0.6em 2em; border: 0; border-radius: 0.4em;
      color: #2b1a00; background: #ffc83d; cursor: pointer; }
    input { display: block; box-sizing: border-box; width: 100%; margin: 0.6em 0; padding: 0.6em; font: inherit;
      border: 1px solid #3d6f8e; border-radius: 0.4em; color: inherit; background: #12263c; }
    hr { margin: 2em 0; border: 0; border-top: 1px solid #3d6f8e; }
    article { max-width: 42rem; padding: 1.5rem; text-align: start; font-size: 1rem; line-height: 1.5; }
  </style>
  ${content}
</html>`;
