/*
 * Registers accounts, checks passwords and binds an account to a guest. Both ways of making one
 * pass the same checks and store a salted hash, never the password. A successful login or
 * registration yields the player's openId. Wrong passwords are counted in the world's mistakes,
 * under one key for the account and one for account and sender.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { AccountAnswer } from 'client/Script/data/accountRefusals';
import { Binding } from 'client/Tool/netWork/codes';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import type { PlayerState } from '../players/PlayerState';
import type { Turn } from '../Turn';
import type { World } from '../World';

/** After so many wrong passwords an account rests for their sender; after far more, for everybody. */
const mostMistakes = 5;
const mostMistakesOfAll = 100;
/** Seconds. */
const rest = 60;

export const newSecret = (): string => randomBytes(24).toString('base64url');

const isAccount = (number: string) => /^\d{10,15}$/.test(number);
const isPassword = (password: string) => /^\S{6,16}$/.test(password);

const hash = (password: string, salt: string) => scryptSync(password, salt, 32);

/**
 * The salt is new for each account, so equal passwords give different hashes.
 */
function makeAccount(number: string, password: string): NonNullable<PlayerState['account']> {
  const salt = randomBytes(16).toString('hex');
  return { number, salt, hash: hash(password, salt).toString('hex') };
}

const ownerOf = (world: World, number: string) =>
  world.players.find(({ account }) => account?.number === number);

/**
 * Numbers that are known elsewhere count as taken too, although no loaded player has them.
 */
const isTaken = (world: World, number: string) =>
  Boolean(ownerOf(world, number)) || world.players.isElsewhere(number);

export type AccountReply = { code: number; data?: { openId: string } };

export function register(world: World, number: string, password: string): AccountReply {
  if (!isAccount(number)) return { code: AccountAnswer.badAccount };
  if (!isPassword(password)) return { code: AccountAnswer.badPassword };
  if (isTaken(world, number)) return { code: AccountAnswer.accountTaken };
  const openId = newSecret();
  world.players.save(world.createPlayer({ openId, touristId: '', account: makeAccount(number, password) }));
  return { code: 0, data: { openId } };
}

/** `sender` is the address that the password comes from. */
export function logIn(world: World, number: string, password: string, sender: string): AccountReply {
  const owner = ownerOf(world, number);
  if (!owner)
    return { code: world.players.isElsewhere(number) ? AccountAnswer.otherVersion : AccountAnswer.noAccount };
  const { mistakes, now } = world;
  // Time is that of the first mistake, so a count lapses 60 seconds after it, however many
  // followed: one begun at 1000 is gone at 1060. This must run before the counts are read.
  for (const [key, { time }] of mistakes) if (now >= time + rest) mistakes.delete(key);
  const [ofAll, ofSender] = [number, `${number} ${sender}`];
  const countOf = (key: string) => mistakes.get(key)?.count ?? 0;
  // Stands before the hashing, so even the right password is turned away while the account rests.
  if (countOf(ofSender) >= mostMistakes || countOf(ofAll) >= mostMistakesOfAll)
    return { code: AccountAnswer.tooManyMistakes };
  const { salt, hash: stored } = owner.account!;
  // The shape is tested first to spare a costly hash. timingSafeEqual throws on unequal lengths;
  // both sides are 32 bytes.
  if (isPassword(password) && timingSafeEqual(hash(password, salt), Buffer.from(stored, 'hex'))) {
    // Only this sender's count is cleared; the account's total stays until it lapses.
    mistakes.delete(ofSender);
    return { code: 0, data: { openId: owner.openId } };
  }
  // From the first one on: else two who take turns could keep the owner out.
  for (const key of [ofAll, ofSender])
    mistakes.set(key, { count: countOf(key) + 1, time: mistakes.get(key)?.time ?? now });
  return { code: AccountAnswer.wrongPassword };
}

type BindRequest = Message<'player.PlayerBindAccountReq'>;
type BindReply = Message<'player.PlayerBindAccountResp'>;

/** Gives a guest an account, to play on from elsewhere. */
export function bindAccount({ state, world }: Turn, { account, password }: BindRequest): BindReply {
  const number = String(account);
  // The password doesn't travel back.
  const answer = (code: Binding) =>
    ({ account, code, openId: code ? '' : state.openId, faceBookOpenId: '' }) as BindReply;
  if (state.account) return answer(Binding.bindError);
  if (!isAccount(number)) return answer(Binding.accountError);
  if (!isPassword(password)) return answer(Binding.passwordError);
  if (isTaken(world, number)) return answer(Binding.accountMissError);
  state.account = makeAccount(number, password);
  // A guest who already has an openId keeps it.
  state.openId ||= newSecret();
  return answer(Binding.done);
}
