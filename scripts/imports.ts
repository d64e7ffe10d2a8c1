import { readdirSync, readFileSync } from 'node:fs';
import { dirname, relative, resolve } from 'node:path';

/**
 * Reads all imports, those of types too, and refuses circles and imports that climb to a floor above. The floors of
 * `src/`, from the top down: each knows only those below it.
 */
const FLOORS = ['app', 'features', 'navigation', 'components', 'icons', 'data', 'service', 'store', 'core', 'platform'];

/**
 * The order of the features, from the top down. Screens may use them all, since nobody imports a screen; all else in a
 * feature only those that stand after it. A new feature begins at the front, and moves back when another needs it.
 */
const FEATURES = [
  'menu settings accountUpgrade smartCard legacy midTerm myRides offline home start tutorials',
  'ride endRide damageReport arrival unlock planMyTrip reserving radar signIn',
  'photo waiver bikeLock bluetooth map vehicleCards trip',
  'registration account packages payments credit position permissions help reports',
].flatMap((row) => row.split(' '));

/** These two lie below the data floor, so that anyone can navigate. */
const SERVICE_FILES = /^src\/navigation\/(service|routes)(\.|\/|$)/;

/** The tree names all screens and loads them late. */
const TREE = /^src\/navigation\/tree\//;

const floorOf = (file: string) =>
  SERVICE_FILES.test(file) ? FLOORS.indexOf('service') : FLOORS.indexOf(file.split('/')[1]);
const featureOf = (file: string) => /^src\/features\/([^/]+)\//.exec(file)?.[1];
const isTest = (file: string) => /\.test\.|\/scripted\//.test(file);

function wallBroken(from: string, to: string) {
  if (!from.startsWith('src/') || TREE.test(from) || isTest(from)) return false;
  if (!to.startsWith('src/')) return !to.startsWith('assets/');
  if (floorOf(to) < floorOf(from)) return true;
  const [own, feature] = [featureOf(from), featureOf(to)];
  if (!feature || feature === own) return false;
  const isPage = from.includes('/screens/');
  return to.includes('/screens/') || (!!own && !isPage && FEATURES.indexOf(feature) < FEATURES.indexOf(own));
}

const files = ['src', 'sandbox', 'scripts', 'e2e'].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => `${folder}/${file}`)
    .sort(),
);

/** A file as imports name it: without its ending. A service and its twin for browsers have one name. */
const nameOf = (file: string) => file.replace(/(\/index)?(\.web|\.ios)?\.tsx?$/, '');

/** What a file imports by these words, written as a pattern. */
const importsOf = (file: string, words: string) =>
  [...readFileSync(file, 'utf8').matchAll(new RegExp(`(?:${words})\\s*'(\\.[^']*)'`, 'g'))].map(([, target]) =>
    relative('.', resolve(dirname(file), target)),
  );

/** Finds circles. Imports that wait until they are needed (`import(…)`) don't count. */
function circles() {
  const graph = new Map<string, string[]>();
  for (const file of files) {
    const name = nameOf(file);
    const others = importsOf(file, 'from|import').filter((one) => one !== name);
    graph.set(name, [...(graph.get(name) ?? []), ...others]);
  }
  const found: string[] = [];
  const done = new Set<string>();
  const path: string[] = [];
  const visit = (name: string) => {
    const start = path.indexOf(name);
    if (start >= 0) found.push([...path.slice(start), name].join('\n    > '));
    if (start >= 0 || done.has(name)) return;
    path.push(name);
    graph.get(name)?.forEach(visit);
    path.pop();
    done.add(name);
  };
  [...graph.keys()].forEach(visit);
  return found;
}

const brokenWalls = files.flatMap((file) =>
  importsOf(file, 'from|import|import\\(')
    .filter((target) => wallBroken(file, target))
    .map((target) => `${file} imports ${target}`),
);
const homeless = new Set(files.flatMap((file) => featureOf(file) ?? []).filter((one) => !FEATURES.includes(one)));

const problems = [
  ...brokenWalls.map((text) => `Wall: ${text}`),
  ...[...homeless].map((feature) => `No place in the order of features: ${feature}`),
  ...circles().map((circle) => `Circle: ${circle}`),
];
problems.forEach((problem) => console.error(problem));
console.log(`${files.length} files, ${problems.length} problems in their imports`);
process.exitCode = problems.length ? 1 : 0;
