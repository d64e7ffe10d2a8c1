import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, dirname, join } from 'node:path';
import { chromium, type Browser, type BrowserContext } from 'playwright-core';

import { devDependencies } from '../package.json';
import { CAMERA, forgetFilm, showToCamera } from './film';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function installed() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap((folder) => NAMES.map((name) => join(folder, name))).find(existsSync);
}

/** Unpacks the browser from its package, with libraries and fonts, for machines that have none. */
async function carried() {
  const folder = join(tmpdir(), `tavro-browser-${devDependencies['@sparticuz/chromium']}`);
  mkdirSync(folder, { recursive: true });
  const before = { TMPDIR: process.env.TMPDIR, AWS_EXECUTION_ENV: process.env.AWS_EXECUTION_ENV };
  // The package unpacks its libraries only when it seems to run in this cloud.
  Object.assign(process.env, { TMPDIR: folder, AWS_EXECUTION_ENV: 'AWS_Lambda_nodejs20.x' });
  const { default: packed } = await import('@sparticuz/chromium');
  const executablePath = await packed.executablePath();
  for (const [name, value] of Object.entries(before)) {
    if (value === undefined) delete process.env[name];
    else process.env[name] = value;
  }
  // The folder where the browser really is. Under Jest the package doesn't see the changed TMPDIR, since `process.env`
  // is a copy there.
  const home = dirname(executablePath);
  const fonts = join(folder, 'fonts.conf');
  writeFileSync(
    fonts,
    `<?xml version="1.0"?><!DOCTYPE fontconfig SYSTEM "fonts.dtd"><fontconfig><dir>${home}/fonts/fonts</dir><cachedir>${folder}/cache</cachedir></fontconfig>`,
  );
  return { executablePath, env: { LD_LIBRARY_PATH: join(home, 'al2023', 'lib'), FONTCONFIG_FILE: fonts } };
}

/** Kept, so that several browsers that open at once wait for the same unpacking. */
let unpacked: ReturnType<typeof carried> | undefined;

/** Unpacks the browser once, and returns the settings by which other processes find it. */
export async function browserForAll(): Promise<Record<string, string>> {
  if (installed()) return {};
  const { executablePath, env } = await (unpacked ??= carried());
  return { CHROMIUM: executablePath, ...env };
}

const ARGS = [
  '--no-zygote',
  // Otherwise some gaps between words get lost in pictures.
  '--font-render-hinting=none',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  ...CAMERA,
];

/**
 * Without a graphics card a page costs a third less with this. Its scripts wait for the map's pictures then, so whoever
 * measures scripts does without.
 */
const QUICKER = '--disable-gpu-compositing';

/** How to start a browser: the machine's own, else the one from the package. */
async function launchOptions() {
  const own = installed();
  const { executablePath, env } = own ? { executablePath: own, env: {} } : await (unpacked ??= carried());
  return { executablePath, args: ARGS, env: { ...process.env, ...env } as Record<string, string> };
}

/** A headless browser. Each context in it begins with nothing, and keeps no compiled code. */
export async function openBrowser({ isMeasured = false } = {}): Promise<Browser> {
  showToCamera();
  const { args, ...options } = await launchOptions();
  const browser = await chromium.launch({ ...options, args: isMeasured ? args : [...args, QUICKER] });
  browser.on('disconnected', forgetFilm);
  return browser;
}

/** The size of the phone for which all screens are designed. */
export const PHONE = { width: 375, height: 812 };

/** A browser as customers have it: from the second visit on, it holds a page's code compiled. */
export const openProfile = async (): Promise<BrowserContext> =>
  chromium.launchPersistentContext('', { ...(await launchOptions()), viewport: PHONE });
