import { stateOf, type World } from './world';

export interface Photo {
  name: string;
  /** The call that has sent the photo. */
  call: string;
  reservation: number;
  bytes: Buffer;
}

export const photos = stateOf(() => [] as Photo[]);

/** The first bytes of JPEG, PNG and WebP files. */
const BEGINNINGS = ['ffd8ff', '89504e47', '52494646'];

/** Stores an uploaded photo and returns its name. A file that is no picture isn't stored. */
export function keepPhoto(world: World, call: string, reservation: number, base64: string) {
  const bytes = Buffer.from(base64, 'base64');
  const start = bytes.toString('hex', 0, 4);
  if (!BEGINNINGS.some((beginning) => start.startsWith(beginning))) return undefined;
  const name = `${world.nextId()}.jpg`;
  photos(world).unshift({ name, call, reservation, bytes });
  return name;
}
