import { fireEvent, render } from '@testing-library/react-native';
import { createRef } from 'react';

import type { MapHandle } from '../types';
import { MapView } from './MapView';
import { Polygon } from './shapes';

const mockFit = jest.fn();

jest.mock('react-native-maps', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const Map = ({ ref }: { ref: React.Ref<unknown> }) => {
    useImperativeHandle(ref, () => ({ fitToCoordinates: mockFit }));
    return null;
  };
  return { __esModule: true, default: Map, Polygon: 'Polygon' };
});

const square = (side: number) =>
  [[-1, -1], [-1, 1], [1, 1], [1, -1]].map(([y, x]) => ({ latitude: 32 + y * side, longitude: 34 + x * side }));

it('hears presses on a polygon, not those in its holes', () => {
  const onPress = jest.fn();
  const { root } = render(<Polygon coordinates={square(3)} holes={[square(1)]} onPress={onPress} />);
  const pressAt = (longitude: number) => fireEvent(root, 'press', { nativeEvent: { coordinate: { latitude: 32.5, longitude } } });
  const heard = [32, 34.5, 36].map((longitude) => {
    pressAt(longitude);
    return onPress.mock.calls.length;
  });
  expect(heard).toEqual([1, 1, 2]);
});

it('keeps its distance from a single place', () => {
  const map = createRef<MapHandle>();
  render(<MapView ref={map} initialRegion={{ latitude: 0, longitude: 0, latitudeDelta: 1, longitudeDelta: 1 }} />);
  const options = { edgePadding: { top: -310, right: 50, bottom: 50, left: 50 }, animated: true };
  map.current!.fitToCoordinates([{ latitude: 32, longitude: 34 }], options);
  const [[southWest, northEast], given] = mockFit.mock.calls[0];
  expect(given).toBe(options);
  expect((southWest.longitude + northEast.longitude) / 2).toBeCloseTo(34);
  // Some 300 metres.
  expect(northEast.longitude - southWest.longitude).toBeGreaterThan(0.001);
  expect(northEast.latitude).toBeGreaterThan(southWest.latitude);

  const two = square(1).slice(0, 2);
  map.current!.fitToCoordinates(two, options);
  expect(mockFit).toHaveBeenLastCalledWith(two, options);
});
