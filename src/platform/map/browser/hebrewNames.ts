import { setRTLTextPlugin } from 'maplibre-gl';

/**
 * The map sets letters from left to right as they come. This runs in its worker and puts Hebrew lines in the order in
 * which they are seen: turned around, with numbers and Latin words left as they are.
 */
const SCRIPT = `
const HEBREW = /[\\u0590-\\u05ff]/;
const KEPT = /[0-9A-Za-z]+(?:[.,:-][0-9A-Za-z]+)*/g;
const around = (text) => [...text].reverse().join('');
const seen = (line) => (HEBREW.test(line) ? around(line.replace(KEPT, around)) : line);
const cut = (text, breaks) => [...breaks, text.length].map((end, index) => [index ? breaks[index - 1] : 0, end])
  .filter(([start, end]) => end > start);
self.registerRTLTextPlugin({
  applyArabicShaping: (text) => text,
  processBidirectionalText: (text, breaks) => cut(text, breaks).map(([start, end]) => seen(text.slice(start, end).trim())),
  processStyledBidirectionalText: (text, styles, breaks) =>
    cut(text, breaks).map(([start, end]) => [seen(text.slice(start, end)), styles.slice(start, end)]),
});`;

let isTaught = false;

/** Registers the script, once for the page. The worker reads it when the first Hebrew name comes. */
export function teachHebrew() {
  if (isTaught) return;
  isTaught = true;
  const address = URL.createObjectURL(new Blob([SCRIPT], { type: 'text/javascript' }));
  setRTLTextPlugin(address, true).catch((error: unknown) => console.warn('Hebrew names stay turned around', error));
}
