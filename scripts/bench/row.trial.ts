import { readFileSync } from 'node:fs';
import { openBrowser } from '../browser';
async function main() {
  const [, , out, ...files] = process.argv;
  const b = await openBrowser(); const p = await b.newPage({ viewport: { width: 385 * files.length, height: 812 } });
  await p.setContent('<body style="margin:0;display:flex;gap:10px;background:#333">' + files.map((f) => `<img width=375 src="data:image/png;base64,${readFileSync(f).toString('base64')}">`).join(''));
  await p.screenshot({ path: out }); await b.close();
}
main();
