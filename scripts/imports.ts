import { build, type Metafile } from 'esbuild';
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, relative, resolve } from 'node:path';

/**
 * Reads the import graph, once as a phone resolves it and once as a browser does, and refuses
 * circles and imports that climb to a floor above. Each floor knows only those below it.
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
const SERVICE_FILES = /^src\/navigation\/(service|routes)(\.|\/)/;

/** The tree names all screens and loads them late. */
const TREE = /^src\/navigation\/tree\//;

const FORMS = {
  phone: ['.android.tsx', '.android.ts', '.tsx', '.ts', '.js', '.json'],
  browser: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'],
};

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

type Graph = Map<string, string[]>;

function graphOf({ inputs }: Metafile): Graph {
  return new Map(
    Object.entries(inputs).map(([file, { imports }]) => [
      file,
      imports.filter((one) => !one.external && one.kind !== 'dynamic-import').map((one) => one.path),
    ]),
  );
}

function circlesIn(graph: Graph) {
  const circles: string[] = [];
  const done = new Set<string>();
  const path: string[] = [];
  const visit = (file: string) => {
    const start = path.indexOf(file);
    if (start >= 0) circles.push([...path.slice(start), file].join('\n    > '));
    if (start >= 0 || done.has(file)) return;
    path.push(file);
    (graph.get(file) ?? []).forEach(visit);
    path.pop();
    done.add(file);
  };
  [...graph.keys()].forEach(visit);
  return circles;
}

/** Type-only imports are gone from the bundler's graph, so the walls are read from the sources. */
function wallsBrokenIn(files: string[]) {
  return files.flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(/(?:from|import|import\()\s*'(\.[^']*)'/g)].flatMap(([, target]) => {
      const to = relative('.', resolve(dirname(file), target));
      const known = files.find((one) => one.replace(/(\.web)?\.tsx?$/, '') === to || one.startsWith(`${to}/index.`));
      return wallBroken(file, known ?? to) ? [`${file} imports ${to}`] : [];
    }),
  );
}

async function main() {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => `src/${file}`)
    .sort();
  const problems = new Set(wallsBrokenIn(files).map((text) => `Wall: ${text}`));
  const features = new Set(files.flatMap((file) => featureOf(file) ?? []));
  features.forEach((one) => FEATURES.includes(one) || problems.add(`No place in the order of features: ${one}`));
  for (const resolveExtensions of Object.values(FORMS)) {
    const { metafile } = await build({
      entryPoints: files.filter((file) => !isTest(file) && !file.includes('.web.')),
      bundle: true,
      write: false,
      metafile: true,
      outdir: 'nowhere',
      packages: 'external',
      resolveExtensions,
      jsx: 'automatic',
      loader: { '.png': 'empty', '.jpg': 'empty', '.mp3': 'empty', '.ttf': 'empty', '.css': 'empty' },
      logLevel: 'error',
    });
    circlesIn(graphOf(metafile)).forEach((circle) => problems.add(`Circle: ${circle}`));
  }
  problems.forEach((problem) => console.error(problem));
  console.log(`${files.length} files, ${problems.size} problems in their imports`);
  process.exitCode = problems.size ? 1 : 0;
}

main();
