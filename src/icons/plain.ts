/** Holds an icon's place until it is drawn: a rounded frame along the edge of its canvas. */
export function plain(box: string, color = '{1|#1F1F68}') {
  const [x, y, width, height] = box.split(' ').map(Number);
  const line = Math.min(width, height) / 10;
  const corner = Math.min(width, height) / 4;
  return (
    `<rect x="${x + line / 2}" y="${y + line / 2}" width="${width - line}" height="${height - line}" ` +
    `rx="${corner}" fill="none" stroke="${color}" stroke-width="${line}"/>`
  );
}
