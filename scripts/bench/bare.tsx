import { registerRootComponent } from 'expo';
import { Map } from 'maplibre-gl';
import { useEffect, useRef } from 'react';
import 'maplibre-gl/dist/maplibre-gl.css';
import { View } from 'react-native';

import { townStyle } from '../../src/platform/map/browser/townStyle';

const home: [number, number] = [34.783402, 32.065165];
const ZOOM = 15.15;

/** A page with only the toolkit and the map's engine, on the same ground as the app's map. */
function Bare() {
  const container = useRef<View>(null);
  useEffect(() => {
    const map = new Map({
      container: container.current as unknown as HTMLElement,
      style: townStyle(),
      center: home,
      zoom: ZOOM,
    });
    map.once('idle', () => map.getContainer().setAttribute('data-testid', 'bareMap'));
    return () => map.remove();
  }, []);
  return <View ref={container} style={{ flex: 1 }} />;
}

registerRootComponent(Bare);
