import { refuse, text, type Ask, type Calls, type Language } from '../call';
import { REFUSED } from '../refusals';
import { keepPhoto } from '../world/photos';
import { vehicleById } from '../world/vehicles';
import { stateOf } from '../world/world';
import { ownOpen } from './records/own';

interface Damage {
  vehicle: number;
  description: Record<Language, string>;
  imageUrl: string | null;
  isPending: boolean;
}

const KNOWN: Record<Language, string>[] = [
  { en: 'Scratch on the rear bumper', he: 'שריטה בפגוש האחורי', es: 'Arañazo en el parachoques trasero' },
  { en: 'Small dent in the left door', he: 'מכה קטנה בדלת השמאלית', es: 'Pequeña abolladura en la puerta izquierda' },
  { en: 'Worn right mirror', he: 'מראה ימנית שחוקה', es: 'Espejo derecho desgastado' },
];

/** The damages that customers have reported. */
export const reported = stateOf(() => [] as Damage[]);

/** The damages that were known at the start. Two in three vehicles have some. */
const known = (vehicle: number, origin: string): Damage[] =>
  KNOWN.slice(0, vehicle % 3).map((description, index) => ({
    vehicle,
    description,
    imageUrl: `${origin}/sandbox/damages/${index + 1}.svg`,
    isPending: false,
  }));

const origin = ({ headers }: Ask) => `http://${headers.host}`;

const photoAddress = (ask: Ask, name = '') => `${origin(ask)}/sandbox/photos/${name}`;

function create(ask: Ask) {
  const { world, body } = ask;
  const { vehicle } = ownOpen(ask, { id: body.carId }, body.reservationId);
  const words = text(body.description);
  const [imageUrl = null] = (body.imagesUrl as string[] | null) ?? [];
  if (imageUrl && !imageUrl.startsWith(photoAddress(ask))) refuse(REFUSED.noPhoto);
  reported(world).push({
    vehicle: vehicle.id,
    description: { en: words, he: words, es: words },
    imageUrl,
    isPending: true,
  });
  return true;
}

export const calls: Calls = {
  'GET /Damage/GetList': (ask) => {
    const { world, query, language } = ask;
    const vehicle = vehicleById(world, query.CarID) ?? refuse(0, 404);
    return [...known(vehicle.id, origin(ask)), ...reported(world).filter((one) => one.vehicle === vehicle.id)].map(
      ({ description, imageUrl, isPending }) => ({ description: description[language], imageUrl, isPending }),
    );
  },

  'PUT /Damage/Upload': (ask) => {
    const { world, body } = ask;
    const { id } = ownOpen(ask, { id: body.carID }, body.reservation);
    return photoAddress(ask, keepPhoto(world, 'Damage/Upload', id, text(body.imageData)) ?? refuse(REFUSED.noPhoto));
  },

  'PUT /Damage/CreateV2': create,

  /** The first report also names the side of the car and the place on it. */
  'PUT /Damage/Create': create,

  'POST /Damage/Approve': (ask) => {
    const { body } = ask;
    const one = ownOpen(ask, { id: body.carID }, body.reservationId);
    if (one.stage === 'held' || one.stage === 'booked') refuse(REFUSED.notStarted);
    if (one.stage === 'arrived') one.stage = 'checked';
    return true;
  },
};
