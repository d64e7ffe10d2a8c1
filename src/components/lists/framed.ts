/** A blank that keeps its width at the ends of a line, where browsers drop a usual one. */
export const SPACE = '\u00a0';

/** A text with one blank on each side, as the lines of a list need it. */
export const framed = (text?: string | number | null) => `${SPACE}${text ?? ''}${SPACE}`;
