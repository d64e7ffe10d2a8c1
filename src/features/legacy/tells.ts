import type { StoreAction } from '../../store';

/** Makes a function that creates an action of one type, for actions that only tell the store something. */
export const tells =
  <Values extends unknown[]>(type: StoreAction['type'], fields?: (...values: Values) => object) =>
  (...values: Values) =>
    ({ type, ...fields?.(...values) }) as StoreAction;
