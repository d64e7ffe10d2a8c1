/** Keeps its width also at the ends of a line, where a browser drops a usual one. */
export const SPACE = '\u00a0';

/** A text with one space on each side, as the lines of a list have it. */
export const framed = (text?: string | number | null) => `${SPACE}${text ?? ''}${SPACE}`;
