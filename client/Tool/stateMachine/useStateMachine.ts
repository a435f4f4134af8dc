/*
 * Sets up one shared machine whose hooks change a common context, mainly the velocity, and whose
 * transitions read it to pick a state. Jumping, attacking and crying put their own ending on the
 * director's clock as a later event. Importing the module already creates the character, so
 * whoever uses it shares its state and context.
 */
import { director } from 'engine';
import { FiniteStateMachine } from './FiniteStateMachine';

type State = 'idle' | 'walking' | 'jumping' | 'attacking' | 'crying';

const context = {
  position: { x: 0, y: 0 },
  velocity: { x: 0, y: 0 },
  isGrounded: true,
  health: 100,
};

/** An example: a character that stands, walks, jumps, attacks and cries. */
export const character = new FiniteStateMachine<State, typeof context>({
  initialState: 'idle',
  context,
  // An event that the current state doesn't list ends here too, such as LAND once a HIT has led
  // from jumping to crying. fire then gives false.
  onError: (error) => console.error('State Machine Error:', error),
  states: {
    idle: {
      onEnter({ velocity }) {
        console.log('站立');
        velocity.x = 0;
      },
      transitions: {
        MOVE: 'walking',
        // Picking the current state counts as handled, but runs neither onLeave nor onEnter.
        JUMP: ({ isGrounded }) => (isGrounded ? 'jumping' : 'idle'),
        ATTACK: 'attacking',
        HIT: 'crying',
      },
    },
    walking: {
      onEnter({ velocity }) {
        console.log('开始行走');
        velocity.x = 5;
      },
      onLeave({ velocity }) {
        console.log('停止行走');
        velocity.x = 0;
      },
      transitions: {
        STOP_MOVE: 'idle',
        JUMP: ({ isGrounded }) => (isGrounded ? 'jumping' : 'walking'),
        ATTACK: 'attacking',
        HIT: 'crying',
      },
    },
    jumping: {
      onEnter(context) {
        console.log('起跳');
        context.velocity.y = -15;
        context.isGrounded = false;
        fireLater('LAND', 1000);
      },
      transitions: {
        LAND: ({ health }) => (health > 0 ? 'idle' : 'crying'),
        HIT: 'crying',
      },
    },
    attacking: {
      onEnter({ velocity }, previous) {
        console.log('攻击，之前的状态:', previous);
        velocity.x = 0;
        fireLater('ATTACK_END', 800);
      },
      transitions: {
        ATTACK_END: ({ health }) => (health > 0 ? 'idle' : 'crying'),
        HIT: 'crying',
      },
    },
    crying: {
      onEnter(context) {
        console.log('受到伤害哭泣中...');
        context.velocity = { x: 0, y: 0 };
        director.clock.after(3000, () => {
          // RESET is the only way out of crying, so without health the character stays there.
          if (context.health > 0) void character.fire('RESET');
        });
      },
      transitions: { RESET: 'idle' },
    },
  },
});

/**
 * Firing straight from onEnter would be refused, since the transition lasts until that hook is
 * done. The clock fires after it.
 */
function fireLater(event: string, milliseconds: number): void {
  director.clock.after(milliseconds, () => void character.fire(event));
}
