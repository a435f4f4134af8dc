import { join } from 'node:path';
import type { Command } from 'client/Tool/netWork/CmdData';
import { makeChance, type Chances } from './chance';
import { newPlayer } from './players/newPlayer';
import { Players } from './players/Players';
import type { PlayerState } from './players/PlayerState';
import { ensure, Status } from './Refusal';
import { refresh } from './rules/refresh';
import { Turn } from './Turn';

export interface ServerOptions {
  /** 0 takes any free one. */
  port: number;
  /** Where the players are kept. */
  dataDir: string;
  /** Accepts developer commands. */
  developer?: boolean;
  /** Makes chance repeatable. */
  seed?: number;
  /** Milliseconds since 1970; the system's time if there is none. */
  clock?: { now(): number };
  log?: (line: string) => void;
}

/**
 * How the server misbehaves: it doesn't answer, cuts the socket before or after carrying the request out, refuses
 * with a status, or answers late.
 */
export type Fault =
  'silence' | 'cutBefore' | 'cutAfter' | { readonly status: number } | { readonly delay: number };

/** A connection that a player can be reached over. */
export interface Listener {
  send(frames: readonly Uint8Array[]): void;
  /** Tells the player why and ends the connection. */
  kickOut(reason: number): void;
}

/** The client asks for a new login. */
export const accountChanged = 1;

/** What all requests share. */
export class World {
  readonly players: Players;
  readonly chance: Chances;
  readonly developer: boolean;
  readonly log: (line: string) => void;
  /** Players who are connected, by id. */
  readonly listeners = new Map<number, Listener>();
  /** Asked before each request: tests make the server misbehave with it. */
  fault: ((command: Command) => Fault | undefined) | null = null;
  /** Wrong passwords of late, by account and by sender. */
  readonly mistakes = new Map<string, { count: number; time: number }>();
  /** Where this server answers, on this machine alone. */
  port = 0;

  private readonly clock: { now(): number };

  constructor({ dataDir, developer = false, seed, clock = Date, log = console.warn }: ServerOptions) {
    this.log = log;
    this.players = new Players(join(dataDir, 'players'), log);
    this.chance = makeChance(seed);
    this.developer = developer;
    this.clock = clock;
  }

  /** Seconds. */
  get now(): number {
    return Math.floor(this.clock.now() / 1000);
  }

  /**
   * Lets something happen to a player, as a whole or not at all, and gives the frames that tell it, the answer
   * among them. What they tell is stored by then.
   */
  happen(playerId: number, what: (turn: Turn) => Uint8Array | void): Uint8Array[] {
    const before = this.players.get(playerId);
    ensure(before, Status.noAccount);
    const turn = new Turn(this, structuredClone(before));
    turn.refresh();
    const answer = what(turn) ?? undefined;
    this.players.save(turn.state);
    return turn.frames(before, answer);
  }

  /** Lets something happen that the player hasn't asked for, and tells it if the player is there. */
  surprise(playerId: number, what: (turn: Turn) => void): void {
    const frames = this.happen(playerId, what);
    this.listeners.get(playerId)?.send(frames);
  }

  /** Deletes all that is known of a player. */
  forget(player: PlayerState): void {
    this.listeners.get(player.id)?.kickOut(accountChanged);
    const fans = this.players.all.filter(({ likes }) =>
      Object.values(likes.given).some((given) => player.id in given),
    );
    for (const { id } of fans) {
      const changed = structuredClone(this.players.get(id));
      if (!changed) continue;
      for (const given of Object.values(changed.likes.given)) delete given[player.id];
      this.players.save(changed);
    }
    this.players.delete(player);
  }

  /** The player is yet to be stored. */
  createPlayer(identity: Pick<PlayerState, 'touristId' | 'openId' | 'account'>): PlayerState {
    const state = newPlayer({ id: this.players.newId(), ...identity }, this.now, this.chance);
    refresh(state, this.now);
    return state;
  }
}
