import { mkdirSync, rmSync } from 'node:fs';
import { parseArgs } from 'node:util';

import { Town } from '../../e2e/phone';
import { exportWeb } from '../expo';
import { roads } from './roads';
import { walk, type Walk } from './walk';
import { ways, type Way } from './ways';

const FOLDER = '.cuts';
/** Beyond the time that the same road takes when all goes well. */
const SLOW = 20;

const help = `npm run cuts -- [options] [road …]
Walks each road like a patient customer, again and again, each time with one call cut in one way, and prints what she
ended with: the seconds it took, "!" where that was long, or the screen where she gave up. Pictures of those: ${FOLDER}/.
Roads: ${Object.keys(roads).join(', ')}
  --ways ${Object.keys(ways).join(',')}
  --calls TEXT   only calls whose name holds this text
  --at-once 2    so many phones side by side
  --no-build     the app as it was exported last`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    ways: { type: 'string', default: Object.keys(ways).join(',') },
    calls: { type: 'string', default: '' },
    'at-once': { type: 'string', default: '2' },
    'no-build': { type: 'boolean', default: false },
    help: { type: 'boolean', default: false },
  },
});

const outcome = ({ isDone, seconds, end }: Walk, usual: number) =>
  isDone ? `${seconds}${seconds > usual + SLOW ? ' !' : ''}` : `at ${end}`;

async function tryRoad(name: string, towns: Town[]) {
  const road = roads[name];
  const usual = await walk(towns[0], road, undefined, `${FOLDER}/${name}.png`);
  console.log(`\n${name}: ${outcome(usual, usual.seconds)} s when nothing is cut`);
  if (!usual.isDone) return false;

  const chosen = values.ways.split(',') as Way[];
  const calls = [...new Set(usual.calls)].filter((call) => call.includes(values.calls));
  const table = Object.fromEntries(calls.map((call) => [call, {} as Record<string, string>]));
  const remarks: string[] = [];
  const jobs = calls.flatMap((call) => chosen.map((way) => ({ call, way })));

  const worker = async (town: Town) => {
    for (let job = jobs.shift(); job; job = jobs.shift()) {
      const { call, way } = job;
      const picture = `${name} ${call} ${way}.png`.replace(/[^\w.]+/g, '-');
      const one = await walk(town, road, { call, how: ways[way] }, `${FOLDER}/${picture}`);
      table[call][way] = outcome(one, usual.seconds);
      process.stderr.write('.');
      const news = [...one.told, ...one.errors].filter((text) => ![...usual.told, ...usual.errors].includes(text));
      if (news.length || one.repeats)
        remarks.push(`${call}, ${way}: ${[`${one.repeats} tries more`, ...news].join(' | ')}`);
    }
  };
  await Promise.all(towns.map(worker));
  console.table(table, chosen);
  console.log(remarks.sort().join('\n'));
  return calls.every((call) => chosen.every((way) => !table[call][way].startsWith('at')));
}

async function main() {
  if (values.help) {
    console.log(help);
    return;
  }
  if (!values['no-build']) exportWeb('dist/web');
  rmSync(FOLDER, { recursive: true, force: true });
  mkdirSync(FOLDER);
  const towns = await Promise.all(Array.from({ length: Number(values['at-once']) }, Town.open));
  const chosen = positionals.length ? positionals : Object.keys(roads);
  let isGood = true;
  for (const name of chosen) isGood = (await tryRoad(name, towns)) && isGood;
  await Promise.all(towns.map((town) => town.close()));
  process.exitCode = isGood ? 0 : 1;
}

main();
