import { execFileSync } from 'node:child_process';

interface Options {
  cwd?: string;
  env?: Record<string, string>;
  /** Prints errors only. */
  isQuiet?: boolean;
}

/** Runs the toolkit's command line, without network. */
export const expo = (args: string[], { cwd, env, isQuiet = false }: Options = {}) =>
  execFileSync('npx', ['expo', ...args], {
    cwd,
    stdio: ['ignore', isQuiet ? 'ignore' : 'inherit', 'inherit'],
    env: { ...process.env, EXPO_OFFLINE: '1', ...env },
  });

/** Exports the app for browsers, as it ships. */
export const exportWeb = (folder: string) =>
  expo(['export', '--platform', 'web', '--output-dir', folder], { isQuiet: true });
