import type { StoreAction } from '../../store';

/** Makes a creator of actions that only tell the store something. */
export const tells =
  <Values extends unknown[]>(type: StoreAction['type'], fields?: (...values: Values) => object) =>
  (...values: Values) =>
    ({ type, ...fields?.(...values) }) as StoreAction;
