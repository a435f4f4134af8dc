/*
 * Drives a two-state door and the shared character through their moves, and checks the results,
 * the order of the hooks and where errors end up. Each call of door builds a fresh machine with
 * its own log, so the tests share no door state. The character is one machine for the whole module
 * and keeps its context between events.
 */
import { director, ManualClock } from 'engine';
import { expect, test, vi } from 'vitest';
import { FiniteStateMachine } from './FiniteStateMachine';
import { character } from './useStateMachine';

const door = (onError?: (error: unknown) => void) => {
  const log: string[] = [];
  const machine: FiniteStateMachine<'shut' | 'open'> = new FiniteStateMachine<'shut' | 'open'>({
    initialState: 'shut',
    onError,
    states: {
      shut: {
        transitions: { PUSH: 'open', LEAN: () => 'shut', FLY: () => 'sky' as 'open' },
        onLeave: (_, next) => void log.push(`to ${next}`),
      },
      open: {
        async onEnter(_, previous) {
          log.push(`from ${previous}`);
          // The machine is still in its transition here, so this inner fire is refused at once.
          // Catching the refusal lets the hook go on to its own error.
          await machine.fire('PULL').catch((error: Error) => log.push(error.message));
          throw new Error('creaks');
        },
      },
    },
  });
  return { machine, log };
};

test('a move runs both hooks; an event from inside is refused; an error on entering comes too late to stay', async () => {
  const { machine, log } = door();
  // LEAN picks the state the door is already in: handled, but without hooks.
  expect(await machine.fire('LEAN')).toBe(true);
  expect(log).toEqual([]);
  await expect(machine.fire('PUSH')).rejects.toThrow('creaks');
  expect(log).toEqual(['to open', 'from shut', expect.stringMatching(/^Cannot fire event PULL/)]);
  expect(machine.state).toBe('open');
  expect(machine.isTransitioning).toBe(false);
});

test('what leads nowhere changes nothing, and goes to onError if there is one', async () => {
  const onError = vi.fn();
  const { machine } = door(onError);
  // canFire asks only whether a target is listed. That its function picks a state the machine
  // doesn't have shows up when the event is fired.
  expect(machine.canFire('FLY')).toBe(true);
  expect(await machine.fire('FLY')).toBe(false);
  expect(await machine.fire('KNOCK')).toBe(false);
  expect(String(onError.mock.calls[1][0])).toContain('KNOCK in state shut');
  expect(machine.state).toBe('shut');
  await expect(door().machine.fire('KNOCK')).rejects.toThrow(' in state ');
});

test('the character lands a second after its jump, and jumps only once', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  // The clock has to be in place before JUMP, because the landing is put on whatever clock the
  // director has at that moment.
  const clock = (director.clock = new ManualClock());
  await character.fire('JUMP');
  expect(character.state).toBe('jumping');
  clock.advance(1000);
  // The clock's callback doesn't wait for LAND, so the new state appears a few promises later.
  await expect.poll(() => character.state).toBe('idle');
  expect(await character.fire('JUMP')).toBe(true);
  expect(character.state).toBe('idle');
});
