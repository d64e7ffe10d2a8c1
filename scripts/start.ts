import { execFileSync, spawn, type ChildProcess } from 'node:child_process';
import { createServer } from 'node:net';

import { startOperator } from '../sandbox/server';
import { people } from '../sandbox/world/customers';
import { wait } from '../src/platform/wait';

/** Starts the local operator and the app, and prints the one address to open. */
const OPERATOR_PORT = 4700;
const APP_PORT = 8081;
const ASK_EVERY = 300;
const LOOK_EVERY = 1000;

const isFree = (port: number) =>
  new Promise<boolean>((done) => {
    const probe = createServer();
    probe.once('error', () => done(false));
    probe.listen(port, () => probe.close(() => done(true)));
  });

async function freePort(port: number): Promise<number> {
  return (await isFree(port)) ? port : freePort(port + 1);
}

function startApp(port: number): ChildProcess {
  const env: NodeJS.ProcessEnv = { ...process.env, BROWSER: 'none', EXPO_OFFLINE: '1' };
  // With this setting the app wouldn't be built again when a file changes.
  delete env.CI;
  return spawn(process.execPath, [require.resolve('expo/bin/cli'), 'start', '--port', String(port)], {
    stdio: ['ignore', 'pipe', 'pipe'],
    env,
  });
}

async function untilReady(address: string) {
  for (;;) {
    const answer = await fetch(`${address}/status`).catch(() => undefined);
    if (answer?.ok) return;
    await wait(ASK_EVERY);
  }
}

const isAlive = (id: number) => {
  try {
    return process.kill(id, 0);
  } catch {
    return false;
  }
};

/** Stops when the package manager that started this has ended: its shell doesn't pass that on. */
function whenStarterEnds(stop: () => void) {
  if (!process.env.npm_lifecycle_event || process.platform === 'win32') return;
  const starter = Number(execFileSync('ps', ['-o', 'ppid=', '-p', String(process.ppid)]));
  setInterval(() => isAlive(starter) || stop(), LOOK_EVERY).unref();
}

async function main() {
  const appPort = await freePort(APP_PORT);
  const appAddress = `http://localhost:${appPort}`;
  const port = await freePort(OPERATOR_PORT);
  const operator = await startOperator({ port, host: process.env.OPERATOR_HOST, appAddress });
  const app = startApp(appPort);
  const said: Buffer[] = [];
  let isReady = false;
  /** Keeps the app's messages back until the address is printed, and prints all after that. */
  const hear = (chunk: Buffer) => (isReady ? process.stdout.write(chunk) : said.push(chunk));
  app.stdout?.on('data', hear);
  app.stderr?.on('data', hear);

  let isEnding = false;
  const stop = async () => {
    if (isEnding) return;
    isEnding = true;
    app.kill();
    await operator.close();
  };
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, stop);
  whenStarterEnds(stop);
  app.on('exit', (code) => {
    if (isEnding) return;
    console.error(Buffer.concat(said).toString());
    console.error('The app could not be served.');
    process.exitCode = code || 1;
    stop();
  });

  await untilReady(appAddress);
  const { maya } = people(operator.world);
  console.log(`\n  The app:  ${operator.url}\n`);
  console.log(`  Sign in as ${maya.data.personal.firstName} with the phone number ${maya.phones[0]};`);
  console.log('  the page shows the code that she is sent, and all other customers.\n');
  isReady = true;
}

main();
