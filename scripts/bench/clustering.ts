import Supercluster from 'supercluster';

import { clustersIn, markerToGeoJSONFeature, returnbBox } from '../../src/features/map/vehicleMap/clustering';
import type { MapVehicle } from '../../src/store';
import type { Measure } from './measure';

const RUNS = 60;

const filters = { a2aCars: true, a2bCars: true, mopeds: true, scooters: true };
const CYCLES = [4, 5];

/** Cycles have no filter, so the map leaves them to their stations. */
export const isOnMap = ({ vType }: { vType: number }) => !CYCLES.includes(vType);

const phone = { width: 375, height: 812 };
const span = { latitudeDelta: 0.026, longitudeDelta: 0.0145 };

function timeOf(run: () => unknown) {
  const start = performance.now();
  run();
  return performance.now() - start;
}

/**
 * Measures how long the app takes to cluster the vehicles in its store, beside the clustering library alone on the same
 * points.
 */
export function measureClustering(vehicles: MapVehicle[], centre: { latitude: number; longitude: number }): Measure {
  const region = { ...centre, ...span };
  const { zoom } = clustersIn(region, vehicles, filters, phone);
  const points = vehicles.map(markerToGeoJSONFeature);
  const own: number[] = [];
  const library: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    // A copy, as after a new answer of the server: the app doesn't cluster the same list again.
    const fetched = [...vehicles];
    own.push(timeOf(() => clustersIn(region, fetched, filters, phone)));
    library.push(
      timeOf(() => {
        const index = new Supercluster({
          radius: 60,
          extent: 512,
          nodeSize: 128,
          minZoom: 10,
          maxZoom: 15,
          minPoints: 1,
        });
        index.load(points).getClusters(returnbBox(region), zoom);
      }),
    );
  }
  return { what: `${vehicles.length} vehicles to clusters`, own, bare: library, limit: 2 };
}
