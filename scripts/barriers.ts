import axe from 'axe-core';
import type { Page } from 'playwright-core';

/** Lists the faults of accessibility on the shown page that axe calls critical or serious, a line each. */
export async function barriers(page: Page, title: string): Promise<string[]> {
  await page.evaluate(axe.source);
  const { violations } = await page.evaluate(() =>
    (window as unknown as { axe: typeof axe }).axe.run(document, { resultTypes: ['violations'] }),
  );
  return violations
    .filter(({ impact }) => impact === 'critical' || impact === 'serious')
    .flatMap(({ id, impact, nodes }) =>
      nodes.map(({ html, any }) =>
        [title, impact, id, any[0]?.message ?? '', html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200)].join(
          ' | ',
        ),
      ),
    );
}
