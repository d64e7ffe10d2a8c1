import { writeFileSync } from 'node:fs';

import { drawings } from '../src/features/map/vehicleMap/pictures/drawings';
import { openBrowser } from './browser';

/** Makes the picture files of the phones' map markers: `npx tsx scripts/mapPictures.ts`. */
const FOLDER = 'assets/map';
const scales = { '': 1, '@2x': 2, '@3x': 3 };

async function main() {
  const browser = await openBrowser();
  for (const [ending, deviceScaleFactor] of Object.entries(scales)) {
    const page = await browser.newPage({ deviceScaleFactor });
    for (const [name, svg] of Object.entries(drawings)) {
      await page.setContent(
        `<body style="margin:0;background:none">${svg.replace('<svg ', '<svg style="display:block" ')}`,
      );
      const picture = await page.locator('svg').screenshot({ omitBackground: true });
      writeFileSync(`${FOLDER}/${name}${ending}.png`, picture);
    }
    await page.close();
  }
  await browser.close();
  console.log(`${Object.keys(drawings).length} pictures in ${FOLDER}`);
}

main();
