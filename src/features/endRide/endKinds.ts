import { conf, pale } from '../../core/editions';
import { mark, type MarkupIcon } from '../../icons';
import { disc, line, put, type Shape } from '../../icons/draw';
import * as vehicles from '../../icons/shapes/vehicles';

const { textColor: ink } = conf.colors;

const scene = (vehicle: Shape) =>
  mark(
    '260 170',
    disc(130, 85, 80, pale) + line('M30 146H230', ink, 3) + put(vehicle, ink, { box: '60 44 140 102', weight: 3.5 }),
  );

interface EndKind {
  /** The ends of two text keys: what the customer should do, and what to know before. */
  subtitle: string;
  instruction: string;
  picture: MarkupIcon;
  /** Whether a reminder stands above the button that ends the ride. */
  hasReminder?: true;
  /** A moped has no photo pages of its own like the others, and its damages can be reported here. */
  isMoped?: true;
  /** The name of the event for analytics. */
  event: string;
}

/** How the ends of small vehicles differ, by route. */
export const endKinds = {
  endRideMoped: {
    subtitle: 'subtitle_moped',
    instruction: 'subtitle_under_photo_moped',
    picture: scene(vehicles.moped),
    hasReminder: true,
    isMoped: true,
    event: 'end moped Ride Vehicle',
  },
  endRideScooter: {
    subtitle: 'subtitle_scooter',
    instruction: 'subtitle_under_photo_scooter',
    picture: scene(vehicles.kickScooter),
    hasReminder: true,
    event: 'end scooter Ride Vehicle',
  },
  endRideBicycle: {
    subtitle: 'subtitle_mobike',
    instruction: 'subtitle_above_photo_mobike',
    picture: scene(vehicles.bicycle),
    event: 'end bicycle Ride Vehicle',
  },
  endRideEbike: {
    subtitle: 'subtitle_scooter',
    instruction: 'subtitle_under_photo_scooter',
    picture: scene(vehicles.bicycle),
    event: 'end ebike Ride Vehicle',
  },
} satisfies Record<string, EndKind>;

export type SmallEndRoute = keyof typeof endKinds;

export const endKindOf = (route: SmallEndRoute): EndKind => endKinds[route];
