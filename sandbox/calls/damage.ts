import { refuse, text, type Ask, type Calls, type Language } from '../call';
import { vehicleById } from '../world/vehicles';
import { stateOf } from '../world/world';
import { own } from './reservations';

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

export const photos = stateOf(() => new Map<string, Buffer>());
const reported = stateOf(() => [] as Damage[]);

/** Two in three vehicles have a past. */
const known = (vehicle: number, origin: string): Damage[] =>
  KNOWN.slice(0, vehicle % 3).map((description, index) => ({
    vehicle,
    description,
    imageUrl: `${origin}/sandbox/damages/${index + 1}.svg`,
    isPending: false,
  }));

const origin = ({ headers }: Ask) => `http://${headers.host}`;

const reservation = (ask: Ask) => own(ask, ask.body.reservationId);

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
    const name = `${world.nextId()}.jpg`;
    photos(world).set(name, Buffer.from(text(body.imageData), 'base64'));
    return `${origin(ask)}/sandbox/photos/${name}`;
  },

  'PUT /Damage/CreateV2': (ask) => {
    const { world, body } = ask;
    const words = text(body.description);
    const [imageUrl] = (body.imagesUrl as string[] | null) ?? [];
    reported(world).push({
      vehicle: reservation(ask).vehicle.id,
      description: { en: words, he: words, es: words },
      imageUrl: imageUrl ?? null,
      isPending: true,
    });
    return true;
  },

  'POST /Damage/Approve': (ask) => {
    const one = reservation(ask);
    if (one.stage === 'arrived') one.stage = 'checked';
    return true;
  },
};
