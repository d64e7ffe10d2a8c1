import { createContext } from 'react';

import type { GroundShape } from './ground';
import type { MarkerLayer } from './markerLayer';

export interface DrawnMap {
  markers: MarkerLayer;
  /** Adds a polygon or a line; returns the function that takes it away. */
  addShape(shape: GroundShape): () => void;
}

/** The map around a marker or a shape. */
export const MapContext = createContext<DrawnMap>(null as unknown as DrawnMap);
