import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Calls } from './call';

const FOLDER = join(__dirname, 'calls');

/** Every file in `calls/` brings its own table, exported as `calls`; nothing else has to know it. */
export async function readCalls(): Promise<[method: string, path: string, call: Calls[keyof Calls]][]> {
  const files = readdirSync(FOLDER).filter((file) => /(?<!\.test)\.ts$/.test(file));
  const tables = await Promise.all(files.map((file) => import(join(FOLDER, file)) as Promise<{ calls: Calls }>));
  return tables.flatMap(({ calls }) =>
    (Object.keys(calls) as (keyof Calls)[]).map((name): [string, string, Calls[keyof Calls]] => {
      const [method, path] = name.split(' ');
      return [method, path, calls[name]];
    }),
  );
}
