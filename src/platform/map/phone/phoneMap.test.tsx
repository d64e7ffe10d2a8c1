import { render } from '@testing-library/react-native';
import { createRef } from 'react';

import type { MapHandle } from '../types';
import { MapView } from './MapView';
import { Polygon } from './shapes';

const mockFit = jest.fn();

jest.mock('react-native-maps', () => {
  const { createElement, useImperativeHandle } = jest.requireActual('react');
  const Map = ({ ref, ...props }: { ref: React.Ref<unknown> }) => {
    useImperativeHandle(ref, () => ({ fitToCoordinates: mockFit }));
    return createElement('Map', props);
  };
  return { __esModule: true, default: Map, Polygon: 'Polygon' };
});

const square = (side: number) =>
  [
    [-1, -1],
    [-1, 1],
    [1, 1],
    [1, -1],
  ].map(([y, x]) => ({ latitude: 32 + y * side, longitude: 34 + x * side }));

it('hears a press on a polygon once, and one in its hole on the map', () => {
  const heard: string[] = [];
  const view = render(
    <MapView initialRegion={{ ...square(0)[0], latitudeDelta: 1, longitudeDelta: 1 }} onPress={() => heard.push('map')}>
      <Polygon coordinates={square(3)} holes={[square(1)]} onPress={() => heard.push('polygon')} />
    </MapView>,
  );
  // As an iPhone tells of presses: a hole counts as part of the polygon, and the map hears of each press too.
  const pressAt = (longitude: number) => {
    const coordinate = { latitude: 32.5, longitude };
    view.UNSAFE_getByType('Polygon' as never).props.onPress({ nativeEvent: { action: 'polygon-press', coordinate } });
    view
      .UNSAFE_getByType('Map' as never)
      .props.onPress({ nativeEvent: { action: 'press', coordinate: { ...coordinate } } });
    return heard.splice(0);
  };
  expect([32, 34.5, 36].map(pressAt)).toEqual([['polygon'], ['map'], ['polygon']]);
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
