import { useEffect, useState, type CSSProperties } from 'react';

import { type Coordinates, location } from '../../location';
import { Marker } from './Marker';

const STEP = 5;

/** Where the customer stands. */
export function CustomerDot() {
  const [place, setPlace] = useState<Coordinates>();
  useEffect(() => location.watch(STEP, setPlace), []);
  return place ? (
    <Marker coordinate={place} zIndex={0}>
      <div style={halo}>
        <div style={dot} />
      </div>
    </Marker>
  ) : null;
}

const halo: CSSProperties = { padding: 12, borderRadius: '50%', backgroundColor: 'rgba(51, 139, 241, 0.25)' };
const dot: CSSProperties = {
  width: 14,
  height: 14,
  borderRadius: '50%',
  border: '2px solid white',
  backgroundColor: '#338bf1',
};
