import { writeFileSync } from 'node:fs';

import { drawings } from '../src/features/map/vehicleMap/pictures/drawings';
import { openBrowser } from './browser';

/** `npx tsx scripts/mapPictures.ts [name…]` makes the phones' picture files of all map markers, or of those named. */
const FOLDER = 'assets/map';
const scales = { '': 1, '@2x': 2, '@3x': 3 };

async function main() {
  const wanted = process.argv.slice(2);
  const chosen = Object.entries(drawings).filter(([name]) => !wanted.length || wanted.includes(name));
  const browser = await openBrowser();
  for (const [ending, deviceScaleFactor] of Object.entries(scales)) {
    const page = await browser.newPage({ deviceScaleFactor });
    for (const [name, svg] of chosen) {
      await page.setContent(
        `<body style="margin:0;background:none">${svg.replace('<svg ', '<svg style="display:block" ')}`,
      );
      const picture = await page.locator('svg').screenshot({ omitBackground: true });
      writeFileSync(`${FOLDER}/${name}${ending}.png`, picture);
    }
    await page.close();
  }
  await browser.close();
  console.log(`${chosen.length} pictures in ${FOLDER}`);
}

main();
