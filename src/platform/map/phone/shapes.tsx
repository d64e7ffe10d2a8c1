import type { ReactNode } from 'react';
import { Circle as NativeCircle, Polygon as NativePolygon, Polyline as NativePolyline } from 'react-native-maps';

import type { CircleProps, PolygonProps, PolylineProps } from '../types';
import { isInside } from './isInside';
import { takePress } from './takenPress';

export const Polygon = ({ onPress, tappable = !!onPress, ...props }: PolygonProps): ReactNode => (
  <NativePolygon
    {...props}
    tappable={tappable}
    onPress={({ nativeEvent: { coordinate } }) => {
      // iPhones count a hole as part of the polygon, and tell of presses on all of them.
      const isInHole = coordinate && props.holes?.some((hole) => isInside(hole, coordinate));
      if (!tappable || isInHole) return;
      if (coordinate) takePress(coordinate);
      onPress?.();
    }}
  />
);

export const Polyline = (props: PolylineProps): ReactNode => <NativePolyline {...props} lineJoin="round" />;

export const Circle = (props: CircleProps): ReactNode => <NativeCircle {...props} />;
