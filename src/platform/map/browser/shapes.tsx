import { use, useEffect, useRef } from 'react';

import type { Coordinates } from '../../location';
import type { CircleProps, PolygonProps, PolylineProps } from '../types';
import type { GroundShape } from './ground';
import { MapContext } from './mapContext';

const METRES_PER_DEGREE = 111_320;
const CORNERS = 64;

const pairs = (places: Coordinates[]) => places.map(({ latitude, longitude }) => [longitude, latitude]);

function closed(places: Coordinates[]) {
  const ring = pairs(places);
  return ring.length ? [...ring, ring[0]] : ring;
}

/** Adds a shape to the map. Shapes are new records each time, so their texts are compared. */
function useShape(shape: Omit<GroundShape, 'onPress'>, onPress?: () => void) {
  const { addShape } = use(MapContext);
  const latestPress = useRef(onPress);
  useEffect(() => {
    latestPress.current = onPress;
  });
  const text = JSON.stringify(shape);
  const isPressable = !!onPress;
  useEffect(
    () => addShape({ ...JSON.parse(text), onPress: isPressable ? () => latestPress.current?.() : undefined }),
    [addShape, text, isPressable],
  );
  return null;
}

const nothing = () => {};

export const Polygon = ({ coordinates, holes = [], onPress, tappable, ...look }: PolygonProps) =>
  useShape(
    { ...look, geometry: { type: 'Polygon', coordinates: [closed(coordinates), ...holes.map(closed)] } },
    onPress ?? (tappable ? nothing : undefined),
  );

export const Polyline = ({ coordinates, ...look }: PolylineProps) =>
  useShape({ ...look, geometry: { type: 'LineString', coordinates: pairs(coordinates) } });

function around({ latitude, longitude }: Coordinates, radius: number) {
  const reach = radius / METRES_PER_DEGREE;
  const narrowing = Math.cos((latitude * Math.PI) / 180);
  return Array.from({ length: CORNERS }, (_, corner) => {
    const angle = (corner / CORNERS) * 2 * Math.PI;
    return {
      latitude: latitude + reach * Math.sin(angle),
      longitude: longitude + (reach * Math.cos(angle)) / narrowing,
    };
  });
}

export const Circle = ({ center, radius, ...look }: CircleProps) =>
  useShape({ ...look, geometry: { type: 'Polygon', coordinates: [closed(around(center, radius))] } });
