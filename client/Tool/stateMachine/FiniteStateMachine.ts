type Later<T> = T | Promise<T>;

/** A state's name, or a function that picks one. */
export type Target<S extends string, C> = S | ((context: C, event: string) => Later<S>);

export interface StateDefinition<S extends string, C> {
  /** Where each event leads. */
  transitions?: Record<string, Target<S, C> | undefined>;
  onLeave?(context: C, next: S): Later<void>;
  onEnter?(context: C, previous: S): Later<void>;
}

export interface MachineConfig<S extends string, C> {
  initialState: S;
  states: Record<S, StateDefinition<S, C>>;
  /** Handed to every function of the states. */
  context?: C;
  /** Gets what goes wrong with an event; without it, the caller of `fire` does. */
  onError?(error: unknown): void;
}

/** Moves from state to state by events, one at a time. */
export class FiniteStateMachine<S extends string, C extends object = object> {
  readonly states: Record<S, StateDefinition<S, C>>;
  readonly context: C;
  currentState: S;
  isTransitioning = false;

  constructor(readonly config: MachineConfig<S, C>) {
    this.states = config.states;
    this.context = config.context ?? ({} as C);
    this.currentState = config.initialState;
  }

  get state(): S {
    return this.currentState;
  }

  get ctx(): C {
    return this.context;
  }

  canFire(event: string): boolean {
    return Boolean(this.states[this.currentState].transitions?.[event]);
  }

  /** True when the event was handled, false when `onError` got an error. Events don't queue. */
  async fire(event: string): Promise<boolean> {
    if (this.isTransitioning) throw new Error(`Cannot fire event ${event} during a transition`);
    this.isTransitioning = true;
    try {
      await this.move(event);
      return true;
    } catch (error) {
      if (!this.config.onError) throw error;
      this.config.onError(error);
      return false;
    } finally {
      this.isTransitioning = false;
    }
  }

  private async move(event: string): Promise<void> {
    const previous = this.currentState;
    const state = this.states[previous];
    const target = state.transitions?.[event];
    if (!target) throw new Error(`No transition for ${event} in state ${previous}`);

    const next = typeof target === 'function' ? await target(this.context, event) : target;
    if (!Object.hasOwn(this.states, next)) throw new Error(`There is no state ${next}`);
    if (next === previous) return;

    await state.onLeave?.(this.context, next);
    this.currentState = next;
    await this.states[next].onEnter?.(this.context, previous);
  }
}
