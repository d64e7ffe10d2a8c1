import { openBrowser, PHONE } from '../browser';
async function main() {
  const b = await openBrowser();
  const c = await b.newContext({ viewport: PHONE, deviceScaleFactor: 1, hasTouch: false }); await c.grantPermissions(['local-network-access'] as any);
  const p = await c.newPage();
  p.on('console', (m) => console.log(m.type(), m.text().slice(0, 300)));
  p.on('pageerror', (e) => console.log('ERR', String(e.stack).slice(0, 600)));
  const q = process.argv[2] ?? '';
  await p.route((u) => u.pathname === '/trial', (r) => r.fulfill({ contentType: 'text/html', body: `<!doctype html><meta charset=utf8><style>html,body,#root{height:100%;margin:0;overflow:hidden}#root{display:flex}</style><div id=root></div><script src="/scripts/bench/trial2.bundle?platform=web&dev=false"></script>` }));
  await p.goto(`http://localhost:8190/trial?operator=http://127.0.0.1:4790&${q}`);
  const shot = async (n: string, wait = 3500) => { await p.waitForTimeout(wait); await p.screenshot({ path: `/tmp/p${n}.png` }); };
  await shot('1', 8000);
  await p.mouse.move(180, 400);
  await p.mouse.wheel(0, 300); await shot('2');
  await p.mouse.wheel(0, 600); await shot('3');
  await p.mouse.wheel(0, 900); await shot('4');
  await p.locator('[data-testid^=city]').first().click().catch((e) => console.log(String(e).slice(0, 200))); 
  await shot('5');
  await p.getByTestId('centerIcon').click(); await shot('6');
  await p.evaluate(() => (globalThis as any).sheet.current.expand(1)); await shot('7', 1500);
  await b.close();
}
main();
