import { spawn } from 'node:child_process';
import { cpus } from 'node:os';

/** How many processor cores a phone in a browser needs, since it draws its maps without a graphics card. */
const CORES_A_PHONE = 3;
const MOST_PHONES = 3;

/** Runs the tests of the code and, in a real browser over the exported app, the journeys. */
function run(command: string, args: string[]) {
  return new Promise<boolean>((done) => {
    const child = spawn(command, args, { stdio: 'inherit', env: { ...process.env, EXPO_OFFLINE: '1' } });
    child.on('error', (error) => {
      console.error(error);
      done(false);
    });
    child.on('exit', (code) => done(code === 0));
  });
}

async function main() {
  const unit = run('npx', ['jest']);
  const exported = run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist/web']);
  const sideBySide = [
    '--maxWorkers',
    String(Math.max(1, Math.min(MOST_PHONES, Math.floor(cpus().length / CORES_A_PHONE)))),
  ];
  const journeys = (await exported) && (await run('npx', ['jest', '--config', 'e2e/jest.config.js', ...sideBySide]));
  process.exitCode = (await unit) && journeys ? 0 : 1;
}

main();
