/** What the map fetches and stores. Apart from the map's components, which themselves call other parts of the map. */
export * from './addressActions';
export * from './fetchActions';
export * from './layerActions';
export * from './phoneActions';
