import { drawings } from '/work/main/src/features/map/vehicleMap/pictures/drawings';
import { openBrowser } from '/work/main/scripts/browser';
async function main(){const b=await openBrowser();const p=await b.newPage({viewport:{width:520,height:420},deviceScaleFactor:2});
await p.setContent('<body style="background:#eee;font:9px sans-serif;display:flex;flex-wrap:wrap;gap:8px">'+Object.entries(drawings).map(([n,s])=>`<div style="width:90px;text-align:center"><img src="data:image/svg+xml,${encodeURIComponent(s)}"><br>${n}</div>`).join(''));
await p.screenshot({path:'/tmp/sheet.png'});await b.close();}
main();
