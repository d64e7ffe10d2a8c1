import { mkdirSync, rmSync } from 'node:fs';
import { parseArgs } from 'node:util';

import { Town } from '../../e2e/phone';
import { exportWeb } from '../expo';
import { roads } from './roads';
import { PATIENCE, walk, type Cut, type Walk } from './walk';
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
  --together     one walk for each way, on which every call is cut once: quick, but what goes wrong has to be cut alone
  --at-once 2    so many phones side by side
  --no-build     the app as it was exported last`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    ways: { type: 'string', default: Object.keys(ways).join(',') },
    calls: { type: 'string', default: '' },
    together: { type: 'boolean', default: false },
    'at-once': { type: 'string', default: '2' },
    'no-build': { type: 'boolean', default: false },
    help: { type: 'boolean', default: false },
  },
});

interface Job {
  title: string;
  way: Way;
  cut: Omit<Cut, 'how'>;
}

/** Polls and look-ups are cut the first time; a change each time, since each may be another. */
const turnsOf = (call: string, calls: string[]) =>
  call.startsWith('GET') ? 1 : calls.filter((one) => one === call).length;

function cutAlone(call: string, turn: number): Cut['isMeant'] {
  let turns = 0;
  return (name) => name === call && ++turns === turn;
}

/** Whoever tries again sends the same again, which then gets through. */
function cutOnce(names: string[], calls: string[]): Cut['isMeant'] {
  const left = new Map(names.map((name) => [name, turnsOf(name, calls)]));
  const seen = new Set<string>();
  return (name, body) => {
    const key = name + body;
    if (seen.has(key) || !left.get(name)) return false;
    seen.add(key);
    left.set(name, left.get(name)! - 1);
    return true;
  };
}

/** A change gets through after so many seconds, whatever befell it. */
const RECOVERY = 60;

function jobsOf(calls: string[], chosen: Way[]): Job[] {
  const wanted = new RegExp(values.calls);
  const names = [...new Set(calls)].filter((call) => wanted.test(call));
  if (values.together) {
    const patience = PATIENCE + RECOVERY * names.length;
    return chosen.map((way) => ({ title: String(way), way, cut: { isMeant: cutOnce(names, calls), patience } }));
  }
  return names.flatMap((call) =>
    Array.from({ length: turnsOf(call, calls) }, (_, index) => index + 1).flatMap((turn) =>
      chosen.map((way) => ({
        title: `${way}: ${call}${turn > 1 ? ` (${turn})` : ''}`,
        way,
        cut: { isMeant: cutAlone(call, turn) },
      })),
    ),
  );
}

function row(one: Walk, usual: Walk, name = '') {
  const time = one.isDone ? `${one.seconds} s${one.seconds > usual.seconds + SLOW ? ' !' : ''}` : `at ${one.end}`;
  const news = [...one.told.keys(), ...one.errors].filter((text) => one === usual || !usual.told.has(text));
  const early = [...one.told.keys()].filter(
    (text) => usual.told.has(text) && usual.told.get(text) !== one.told.get(text),
  );
  const facts = [
    one.cuts > 1 && `${one.cuts} calls cut`,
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

  const jobs = jobsOf(usual.calls, values.ways.split(',') as Way[]);
  let isGood = true;
  const worker = async (town: Town) => {
    for (let job = jobs.shift(); job; job = jobs.shift()) {
      const { title, way, cut } = job;
      const picture = `${FOLDER}/${`${name} ${title}`.replace(/[^\w.]+/g, '-')}.png`;
      const one = await walk(town, road, { ...cut, how: ways[way] }, picture);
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
