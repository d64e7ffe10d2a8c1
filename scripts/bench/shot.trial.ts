import { openBrowser, PHONE } from '../browser';
const [, , out, query = '', wait = '6000', entry = 'trial'] = process.argv;
async function main() {
  const b = await openBrowser();
  const c = await b.newContext({ viewport: PHONE, deviceScaleFactor: 2 }); await c.grantPermissions(['local-network-access'] as any).catch(console.log); const p = await c.newPage();
  p.on('console', (m) => console.log(m.type(), m.text().slice(0, 400)));
  p.on('pageerror', (e) => console.log('ERR', String(e.stack).slice(0, 600)));
  await p.route((u) => u.pathname === '/trial', (r) => r.fulfill({ contentType: 'text/html', body: `<!doctype html><meta charset=utf8><style>html,body,#root{height:100%;margin:0;overflow:hidden}#root{display:flex}</style><div id=root></div><script src="/scripts/bench/${entry}.bundle?platform=web&dev=false"></script>` }));
  await p.goto(`http://localhost:8190/trial?operator=http://127.0.0.1:4790&${query}`);
  await p.waitForTimeout(Number(wait));
  await p.screenshot({ path: out });
  await b.close();
}
main();
