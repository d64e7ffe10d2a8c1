import type { Coordinates } from '../platform/location';

/** The messages that parts of the app send each other past the store. The first three texts are also action types. */
export interface AppEvents {
  /** Somebody has signed in; the text says why. */
  tavro_state_init_intervals: string;
  tavro_state_change: unknown;
  user_location_change: Coordinates;
  tavro_state_event_emit: unknown;
  hideBottomNavigationListener: boolean;
  a2aSliderChange: unknown;
  a2bSliderChange: unknown;
}

type Name = keyof AppEvents;
type Listener<N extends Name> = (payload: AppEvents[N]) => void;

const listeners = new Map<Name, Set<Listener<never>>>();

export const eventBus = {
  /** Calls every listener at once, in the order in which they came. */
  emit<N extends Name>(name: N, payload: AppEvents[N]) {
    for (const listener of [...(listeners.get(name) ?? [])]) (listener as Listener<N>)(payload);
  },

  /** Returns the function that ends the listening. */
  on<N extends Name>(name: N, listener: Listener<N>) {
    const own: Listener<N> = (payload) => listener(payload);
    listeners.set(name, (listeners.get(name) ?? new Set()).add(own));
    return () => {
      listeners.get(name)?.delete(own);
    };
  },

  removeAll() {
    listeners.clear();
  },
};
