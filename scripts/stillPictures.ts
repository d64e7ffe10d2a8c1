import type { Page } from 'playwright-core';

/** After this time the page has begun to show what was asked for. */
const BEGINNING = 600;
const FRAME = 250;
const PATIENCE = 8000;
/** A longer call is being held on purpose, so it isn't waited for. */
const LONGEST_CALL = 3000;

/**
 * Takes pictures of a page when it rests: nothing is loading, and it looks the same twice. Some pages never rest, and
 * are taken after a while.
 */
export function stillPictures(page: Page) {
  const loading = new Map<object, number>();
  const isLoading = () => [...loading.values()].some((start) => Date.now() - start < LONGEST_CALL);
  page.on('request', (request) => loading.set(request, Date.now()));
  page.on('requestfinished', (request) => loading.delete(request));
  page.on('requestfailed', (request) => loading.delete(request));

  return async () => {
    const end = Date.now() + PATIENCE;
    await page.waitForTimeout(BEGINNING);
    let before: Buffer | undefined;
    let picture = await page.screenshot();
    while (Date.now() < end && (isLoading() || !before?.equals(picture))) {
      before = picture;
      await page.waitForTimeout(FRAME);
      picture = await page.screenshot();
    }
    return picture;
  };
}
