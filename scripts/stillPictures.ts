import type { Page } from 'playwright-core';

/** By then what was asked for has begun to show. */
const BEGINNING = 600;
const FRAME = 250;
const PATIENCE = 8000;
/** Nothing that the page shows takes longer; a call may be held on purpose. */
const LONGEST_CALL = 3000;

/** Takes pictures of a page once it rests: nothing is loading, and it looks the same twice. Some pages never rest. */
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
