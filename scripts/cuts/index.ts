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
Walks each road like a patient customer, again and again, each time with one call cut in one way. Each row tells what she
ended with: the seconds it took, "!" where that was long, or the screen where she gave up; what she was told; and what the
operator's books say, after "≠" where that isn't what they say when nothing is cut. "Too early" is what she was told when
the books said something else. Pictures of lost ways: ${FOLDER}/.
Roads: ${Object.keys(roads).join(', ')}
  --ways ${Object.keys(ways).join(',')}
  --calls TEXT   only calls whose name matches this regular expression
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

/** Polls and look-ups are cut the first time; a change each time, since each may be another. */
function cutsOf(calls: string[], chosen: Way[]) {
  const chosenCalls = new RegExp(values.calls);
  const names = [...new Set(calls)].filter((call) => chosenCalls.test(call));
  return names.flatMap((call) => {
    const turns = call.startsWith('GET') ? 1 : calls.filter((one) => one === call).length;
    return Array.from({ length: turns }, (_, index) => index + 1).flatMap((turn) =>
      chosen.map((way) => ({ call, turn, way })),
    );
  });
}

function row(one: Walk, usual: Walk, name = '') {
  const time = one.isDone ? `${one.seconds} s${one.seconds > usual.seconds + SLOW ? ' !' : ''}` : `at ${one.end}`;
  const news = [...one.told.keys(), ...one.errors].filter((text) => one === usual || !usual.told.has(text));
  const early = [...one.told.keys()].filter(
    (text) => usual.told.has(text) && usual.told.get(text) !== one.told.get(text),
  );
  const facts = [
    one.repeats && `tried ${one.repeats} times more`,
    news.length && `told: ${news.join(' | ')}`,
    early.length && `≠ told too early: ${early.join(' | ')}`,
    `${one.books === usual.books ? '' : '≠ '}${one.books}`,
  ];
  return `${time.padEnd(8)} ${name.padEnd(60)} ${facts.filter(Boolean).join('; ')}`;
}

async function tryRoad(name: string, towns: Town[]) {
  const road = roads[name];
  const usual = await walk(towns[0], road, undefined, `${FOLDER}/${name}.png`);
  console.log(`\n${row(usual, usual, `${name}, nothing cut`)}`);
  if (!usual.isDone) return false;

  const jobs = cutsOf(usual.calls, values.ways.split(',') as Way[]);
  let isGood = true;
  const worker = async (town: Town) => {
    for (let job = jobs.shift(); job; job = jobs.shift()) {
      const { call, turn, way } = job;
      const title = `${way}: ${call}${turn > 1 ? ` (${turn})` : ''}`;
      const picture = `${FOLDER}/${`${name} ${title}`.replace(/[^\w.]+/g, '-')}.png`;
      const one = await walk(town, road, { call, turn, how: ways[way] }, picture);
      console.log(row(one, usual, title));
      isGood &&= one.isDone;
    }
  };
  await Promise.all(towns.map(worker));
  return isGood;
}

async function main() {
  if (values.help) {
    console.log(help);
    return;
  }
  if (!values['no-build']) exportWeb('dist/web');
  rmSync(FOLDER, { recursive: true, force: true });
  mkdirSync(FOLDER);
  const towns = await Promise.all(Array.from({ length: Number(values['at-once']) }, () => new Town().open()));
  const chosen = positionals.length ? positionals : Object.keys(roads);
  let isGood = true;
  for (const name of chosen) isGood = (await tryRoad(name, towns)) && isGood;
  await Promise.all(towns.map((town) => town.close()));
  process.exitCode = isGood ? 0 : 1;
}

main();
