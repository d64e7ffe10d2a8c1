export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface PositionService {
  /** False when the customer switched the phone's location service off. */
  isSwitchedOn(): Promise<boolean>;
  /** Finds the position anew; null when the service has none. Fails after the time-out in milliseconds. */
  getLatest(timeout: number): Promise<Coordinates | null>;
  /** The position that the phone remembers; absent where it remembers none. */
  getLastKnown?(): Promise<unknown>;
  /** A position that was found just now, and is exact enough to stand beside a vehicle; null without one. */
  getRecent?(): Promise<Coordinates | null>;
  /**
   * Calls the listener with the position now, and again after each `distance` metres. Returns the function that ends
   * this.
   */
  watch(distance: number, listener: (position: Coordinates) => void): () => void;
}
