import { build } from 'esbuild';
import { mkdirSync, rmSync } from 'node:fs';

import { openBrowser } from './browser';

/**
 * `npm run icons [table…]` draws a contact sheet of each icon table: every icon with its name, at its real size and
 * enlarged. What is empty, leaves its canvas or misses its stated extent is framed in red and told here.
 */
const FOLDER = '.screens/icons';
const ON_ONE_PICTURE = 40;

/** The code of the page, built for a browser. */
async function pageCode() {
  const { outputFiles } = await build({
    entryPoints: ['scripts/iconSheet.ts'],
    bundle: true,
    write: false,
    format: 'iife',
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'],
    alias: { 'react-native': 'react-native-web' },
    define: { 'process.env.NODE_ENV': '"production"', 'process.env': '{}', global: 'window', __DEV__: 'false' },
    logLevel: 'error',
  });
  return outputFiles[0].text;
}

async function main() {
  const browser = await openBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 1240, height: 100 }, deviceScaleFactor: 1.25 });
    // The page needs an address, since the editions' settings are read from storage, which a blank page lacks.
    await page.route('**/*', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
    await page.goto('http://icons.localhost/');
    page.on('pageerror', console.error);
    await page.addScriptTag({ content: await pageCode() });
    const wanted = process.argv.slice(2);
    const tables = await page.evaluate<Record<string, number>>('iconSheet.tables');
    if (!wanted.length) rmSync(FOLDER, { recursive: true, force: true });
    mkdirSync(FOLDER, { recursive: true });
    for (const [table, count] of Object.entries(tables)) {
      if (wanted.length && !wanted.includes(table)) continue;
      for (let from = 0; from < count; from += ON_ONE_PICTURE) {
        const faults = await page.evaluate<string[]>(`iconSheet.draw('${table}', ${from}, ${from + ON_ONE_PICTURE})`);
        const path = `${FOLDER}/${table}${count > ON_ONE_PICTURE ? `-${from / ON_ONE_PICTURE + 1}` : ''}.png`;
        await page.screenshot({ path, fullPage: true });
        console.log([path, ...faults].join('\n  '));
        if (faults.length) process.exitCode = 1;
      }
    }
  } finally {
    await browser.close();
  }
}

main();
