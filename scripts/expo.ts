import { execFileSync } from 'node:child_process';

interface Options {
  cwd?: string;
  env?: Record<string, string>;
  /** Tells only of errors. */
  isQuiet?: boolean;
}

/** Runs the app's toolkit, which needs no network. */
export const expo = (args: string[], { cwd, env, isQuiet = false }: Options = {}) =>
  execFileSync('npx', ['expo', ...args], {
    cwd,
    stdio: ['ignore', isQuiet ? 'ignore' : 'inherit', 'inherit'],
    env: { ...process.env, EXPO_OFFLINE: '1', ...env },
  });

/** Exports the app for browsers, as it ships. */
export const exportWeb = (folder: string) =>
  expo(['export', '--platform', 'web', '--output-dir', folder], { isQuiet: true });
