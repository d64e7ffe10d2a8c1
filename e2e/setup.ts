import { browserForAll } from '../scripts/browser';

/** Journeys run side by side: the browser is unpacked before them, once. */
export default async () => void Object.assign(process.env, await browserForAll());
