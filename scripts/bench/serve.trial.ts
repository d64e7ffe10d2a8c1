import { startOperator } from '/work/main/sandbox/server';
import { spawn } from 'node:child_process';
async function main() {
  const op = await startOperator({ port: 4790 });
  const env: any = { ...process.env, BROWSER: 'none', EXPO_OFFLINE: '1' }; delete env.CI;
  const app = spawn(process.execPath, ['/work/main/node_modules/expo/bin/cli', 'start', '--port', '8190'], { cwd: '/work/main', stdio: ['ignore', 'inherit', 'inherit'], env });
  process.on('SIGTERM', () => { app.kill(); op.close().then(() => process.exit()); });
}
main();
