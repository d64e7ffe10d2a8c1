import dayjs from 'dayjs';

import { RadarActionTypes as Radar } from '../actionTypes';
import type { MapRegion } from '../records';
import { copy, from, slice } from '../slice';

export const radarStatus = {
  MATCH: 'match',
  NO_MATCH: 'nomatch',
  NOT_AVALIABLE: 'notavailable',
  RIDE_IS_ACTIVE: 'ride_is_active',
} as const;

export type RadarStatus = (typeof radarStatus)[keyof typeof radarStatus];

const initial = {
  radarId: null as number | null,
  isActive: false,
  /** The searched point and the span of the map around it. */
  location: null as MapRegion | null,
  /** Metres. */
  radius: 400,
  startDate: null as Date | null,
  endDate: null as Date | null,
  /** The result that the popup shows; without one it is closed. */
  status: null as RadarStatus | null,
  carId: null as number | null,
  radarSettings: { max_value: 800, min_value: 200, step: 200, searchExpirationInMinutes: 60 },
  loading: false,
};

/** The least that a map can show. */
const SMALLEST_SPAN = 0.005;

/** How much of the map, in degrees of latitude, a circle of so many metres needs. */
export const radarSpan = (radius: number) => Math.max(radius / 10000 - 0.01, SMALLEST_SPAN);

export const radar = slice(initial, {
  [Radar.ACTIVATE_RADAR_REQUEST]: copy('loading'),
  [Radar.ACTIVATE_RADAR]: {
    radarId: from('id'),
    isActive: true,
    startDate: ({ timer }) => timer.startDate,
    endDate: ({ timer }) => timer.endDate,
    loading: from('loading'),
  },
  [Radar.CANCEL_RADAR]: { radarId: null, isActive: false, startDate: null, endDate: null, status: null, carId: null },
  [Radar.SET_RADIUS]: {
    radius: from('radius'),
    location: ({ radius }, { location }) => ({ ...location, latitudeDelta: radarSpan(radius) }) as MapRegion,
  },
  [Radar.SET_RADAR_LOCATION]: { location: from('region') },
  [Radar.SET_RADAR_FOUND_CAR]: { status: radarStatus.MATCH, carId: from('carId') },
  [Radar.SET_CAR_IS_NO_LONGER_VAILD]: { status: radarStatus.NOT_AVALIABLE },
  [Radar.SET_RADAR_IS_ENDED]: { status: radarStatus.NO_MATCH },
  [Radar.SET_ACTIVE_RADAR]: {
    radarId: ({ obj }) => obj.id,
    isActive: true,
    location: ({ obj }) => obj.location,
    radius: ({ obj }) => obj.radius,
    endDate: ({ obj }) => dayjs(obj.expiresOn).toDate(),
  },
  [Radar.CLOSE_POPUP]: { status: null },
  [Radar.OPEN_POPUP]: copy('status'),
  [Radar.UPDATE_SETTINGS]: copy('radarSettings'),
});
