const OPEN = '<b>';
const CLOSE = '</b>';

/** Cuts a text at its first bold span. Blanks inside the tags aren't part of the text. */
export function boldSpan(text: string): [before: string, marked: string, after: string] | undefined {
  const start = text.indexOf(OPEN);
  const end = text.indexOf(CLOSE);
  if (start < 0 || end < start) return undefined;
  const marked = text.slice(start + OPEN.length, end).replace(/^ | $/g, '');
  return [text.slice(0, start), marked, text.slice(end + CLOSE.length)];
}
