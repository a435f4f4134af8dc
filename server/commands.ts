import type { Command } from 'client/Tool/netWork/CmdData';
import { Refusal, Status } from './Refusal';
import type { Turn } from './Turn';

interface Decoder<Q> {
  decode(bytes: Uint8Array): Q;
}

/** Reads what a request carries. */
export function read<Q>(request: Decoder<Q>, bytes: Uint8Array): Q {
  try {
    return request.decode(bytes);
  } catch {
    throw new Refusal(Status.notValid);
  }
}

interface ReplyClass {
  new (...args: never[]): object;
  encode(message: never): { finish(): Uint8Array };
}

/** All fields of a reply: the client takes one that isn't written for absent, not for 0. */
export type Reply<C extends ReplyClass> = Omit<InstanceType<C>, 'toJSON'>;

/** What the server does when a command comes. */
export interface Action {
  command: Command;
  /** Gives the reply's bytes. */
  run(turn: Turn, request: Uint8Array): Uint8Array;
}

/** Answers a command with a message. */
export const on = <Q, C extends ReplyClass>(
  command: Command,
  request: Decoder<Q>,
  reply: C,
  run: (turn: Turn, request: Q) => Reply<C>,
): Action => ({
  command,
  run: (turn, bytes) => reply.encode(run(turn, read(request, bytes)) as never).finish(),
});

/** Answers a command with nothing but success. */
export const accept = <Q>(
  command: Command,
  request: Decoder<Q>,
  run: (turn: Turn, request: Q) => void,
): Action => ({
  command,
  run(turn, bytes) {
    run(turn, read(request, bytes));
    return new Uint8Array(0);
  },
});
