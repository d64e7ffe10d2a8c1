/**
 * What a start calls of features that themselves build on this one: loaded when needed, so that
 * nobody waits for them and no circle arises.
 */
export const later = {
  bluetooth: () => import('../bluetooth'),
  credit: () => import('../credit'),
  map: () => import('../map'),
  planMyTrip: () => import('../planMyTrip'),
  radar: () => import('../radar'),
  registration: () => import('../registration'),
  signIn: () => import('../signIn'),
  unlock: () => import('../unlock'),
};
