import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { expo } from '../expo';
import type { System } from './below';
import { tryPages } from './pages';
import { ride } from './ride';

const help = `npm run phones -- [page …]
Runs the bundles for Android and iPhones, whose native halves are played here: opens every page, state and popup, or only
those that are named, and walks a ride to its end.`;

const SYSTEMS: Record<System, string> = { android: 'Android', ios: 'iPhone' };

/**
 * Bundles the app's code as Gradle and Xcode get it before it is compiled, with functions that can be called from
 * outside.
 */
function bundle(system: System) {
  const folder = mkdtempSync(join(tmpdir(), 'phones-'));
  const file = join(folder, 'app.js');
  const entry = ['--entry-file', 'scripts/phones/app.ts', '--bundle-output', file];
  try {
    expo(['export:embed', '--platform', system, '--dev', 'false', '--minify', 'false', ...entry], { isQuiet: true });
    return readFileSync(file, 'utf8');
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

async function tryPhone(system: System, code: string) {
  const found = await Promise.all([
    tryPages(system, code, process.argv.slice(2)).catch(({ message }) => [`the start: ${message}`]),
    ride(system, code).then(
      () => [],
      ({ message }) => [`a ride: ${message}`],
    ),
  ]);
  const faults = found.flat();
  faults.forEach((fault) => console.error(`${SYSTEMS[system]}, ${fault}`));
  console.log(`${SYSTEMS[system]}: ${faults.length} faults`);
  return !faults.length;
}

async function main() {
  if (process.argv.includes('--help')) {
    console.log(help);
    return;
  }
  const codes = { android: bundle('android'), ios: bundle('ios') };
  const areGood = await Promise.all([tryPhone('android', codes.android), tryPhone('ios', codes.ios)]);
  // Ends the process, since the phones would go on.
  process.exit(areGood.every(Boolean) ? 0 : 1);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
