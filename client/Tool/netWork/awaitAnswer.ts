import { director } from 'engine';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { longestAnswer } from './Deals';

/**
 * For whoever holds the player up until an answer comes. Calls back when that won't be: after too long, or when the
 * player's state comes in its place. Gives what ends the wait.
 */
export function awaitAnswer(giveUp: () => void): () => void {
  const end = () => {
    director.clock.cancel(timer);
    GameEvent.off(GameEvent.EVENT_INTOGAME, stateCame);
  };
  const lose = () => {
    end();
    giveUp();
  };
  const stateCame = (reply: unknown) => reply && lose();
  const timer = director.clock.after(longestAnswer, lose);
  GameEvent.on(GameEvent.EVENT_INTOGAME, stateCame);
  return end;
}
