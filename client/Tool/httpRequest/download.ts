import { director } from 'engine';

/** Nothing, or not all, has come in time. */
export class Unanswered extends Error {}

/** Fetches a file whole, within so many milliseconds. */
export async function download(url: string, patience: number): Promise<Uint8Array> {
  const abort = new AbortController();
  const timer = director.clock.after(patience, () => abort.abort(new Unanswered(`No answer from ${url}`)));
  try {
    const reply = await fetch(url, { signal: abort.signal, cache: 'no-cache' });
    if (!reply.ok) throw new Error(`${url} answers ${reply.status}`);
    return new Uint8Array(await reply.arrayBuffer());
  } finally {
    director.clock.cancel(timer);
  }
}
