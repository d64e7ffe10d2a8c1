import { Heebo_400Regular } from '@expo-google-fonts/heebo/400Regular';
import { useEffect, useImperativeHandle, useRef, useState, type CSSProperties } from 'react';
import { createPortal } from 'react-dom';

import { loadFonts } from '../../fonts';
import type { MapHandle, MapViewProps } from '../types';
import { CustomerDot } from './CustomerDot';
import { DrawnGround, type GroundOptions } from './drawnGround';
import { boundsOf, type Ground, type GroundEvents, type GroundShape, regionOf } from './ground';
import { type DrawnMap, MapContext } from './mapContext';
import { MarkerLayer } from './markerLayer';
import { PlainGround } from './plainGround';
import { LABEL_FONT } from './townStyle';

const DEFAULT_DURATION = 500;

function createGround(container: HTMLElement, options: GroundOptions, events: GroundEvents): Ground {
  try {
    return new DrawnGround(container, options, events);
  } catch (error) {
    console.warn('This browser draws no map', error);
    return new PlainGround(container, options, events);
  }
}

interface Shown extends DrawnMap {
  ground: Ground;
}

function show(ground: Ground): Shown {
  const shapes = new Set<GroundShape>();
  let isWaiting = false;
  /** Draws once for all shapes that come and go together. */
  const draw = () => {
    if (isWaiting) return;
    isWaiting = true;
    queueMicrotask(() => {
      isWaiting = false;
      ground.draw([...shapes]);
    });
  };
  return {
    ground,
    markers: new MarkerLayer(ground),
    addShape(shape) {
      shapes.add(shape);
      draw();
      return () => {
        shapes.delete(shape);
        draw();
      };
    },
  };
}

/** The letters of the map are drawn once and kept, so their font comes first: as soon as there may be a map. */
const letters = loadFonts({ [LABEL_FONT]: Heebo_400Regular }).catch(console.warn);

export function MapView(props: MapViewProps) {
  const { ref, language, showsUserLocation, gestures = true, children } = props;
  const container = useRef<HTMLDivElement>(null);
  const [shown, setShown] = useState<Shown | null>(null);
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  useEffect(() => {
    const element = container.current!;
    let map: Shown | undefined;
    const settled = () => {
      map?.markers.rest();
      if (map) latest.current.onRegionChangeComplete?.(regionOf(map.ground.bounds()));
    };
    const events: GroundEvents = {
      onReady() {
        latest.current.onMapReady?.();
        // The first view causes no event, so it is told here.
        settled();
      },
      onMove() {
        map?.markers.follow();
        if (map && latest.current.onRegionChange) latest.current.onRegionChange(regionOf(map.ground.bounds()));
      },
      onSettled: settled,
      onPress: (place) => latest.current.onPress?.(place),
    };
    let isOver = false;
    // The map has no size while its screen is covered. It waits for one, and keeps the last.
    const fit = () => {
      if (isOver || !element.clientWidth || !element.clientHeight) return;
      if (map) map.ground.resize();
      else setShown((map = show(createGround(element, latest.current, events))));
    };
    // In the next frame, since browsers report an error when a size changes while they tell of sizes.
    const observer = new ResizeObserver(() => requestAnimationFrame(fit));
    letters.then(() => !isOver && observer.observe(element));
    return () => {
      isOver = true;
      observer.disconnect();
      setShown(null);
      map?.ground.remove();
      map = undefined;
    };
  }, []);

  const ground = shown?.ground;
  useEffect(() => ground?.setGestures(gestures), [ground, gestures]);
  useEffect(() => ground?.setLanguage(language), [ground, language]);

  useImperativeHandle(
    ref,
    (): MapHandle => ({
      async getMapBoundaries() {
        if (!ground) throw new Error('The map isn’t ready');
        return ground.bounds();
      },
      animateToRegion: (region, duration = DEFAULT_DURATION) => ground?.fit(boundsOf(region), { duration }),
      animateCamera: (camera, { duration }) => ground?.moveTo(camera, duration),
      fitToCoordinates(places, { edgePadding, animated }) {
        const [latitudes, longitudes] = [places.map((one) => one.latitude), places.map((one) => one.longitude)];
        const bounds = {
          northEast: { latitude: Math.max(...latitudes), longitude: Math.max(...longitudes) },
          southWest: { latitude: Math.min(...latitudes), longitude: Math.min(...longitudes) },
        };
        ground?.fit(bounds, { duration: animated ? DEFAULT_DURATION : 0, padding: edgePadding });
      },
    }),
    [ground],
  );

  return (
    <div ref={container} style={fill}>
      {shown &&
        createPortal(
          <MapContext value={shown}>
            {children}
            {showsUserLocation && <CustomerDot />}
          </MapContext>,
          shown.markers.element,
        )}
    </div>
  );
}

/** Clipped, not hidden: a hidden overflow still scrolls when something brings a marker into view. */
const fill: CSSProperties = { position: 'absolute', inset: 0, overflow: 'clip' };
