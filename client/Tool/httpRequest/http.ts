import { director } from 'engine';

export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  /** Sent as JSON. */
  body?: string;
}

/** What came back; status 0 when nothing did. */
export interface HttpReply {
  status: number;
  text: string;
}

const timeout = 10_000;

/** Sends requests to plain web addresses. Tests put their own sender in. */
export const http = {
  async send({ method, url, body }: HttpRequest): Promise<HttpReply> {
    const patience = new AbortController();
    const timer = director.clock.after(timeout, () => patience.abort());
    const headers = body === undefined ? undefined : { 'Content-type': 'application/json' };
    try {
      const reply = await fetch(url, { method, body, headers, signal: patience.signal });
      return { status: reply.status, text: await reply.text() };
    } catch (error) {
      console.warn('No answer from a web address:', error);
      return { status: 0, text: '' };
    } finally {
      director.clock.cancel(timer);
    }
  },
};
