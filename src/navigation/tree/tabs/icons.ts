interface Paint {
  line: string;
  accent: string;
  /** A tinted face, on the selected icons only. */
  face?: string;
}

const NAVY = '#1F1F68';
const BLUE = '#338BF1';
const GRAY = '#D8D8D8';

const selected: Paint = { line: NAVY, accent: BLUE, face: `fill="${BLUE}" fill-opacity=".33"` };
const unselected: Paint = { line: '#626295', accent: GRAY };

const svg = (width: number, height: number, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${drawing}</svg>`;

const foldedMap = (height: number, { line, accent, face = `fill="${GRAY}"` }: Paint) =>
  svg(
    28,
    height,
    `<path d="M9.2 1.2v17.6l9 3.4V4.6z" ${face}/>
    <path d="M1 4.2l8.2-3 9 3.4 8.3-3v17.6l-8.3 3-9-3.4-8.2 3zM9.2 1.2v17.6M18.2 4.6v17.6" stroke="${line}" stroke-width="1.5" stroke-linejoin="round"/>
    <path d="M21.8 23.2c-3-2.9-4.9-5.2-4.9-7.6a4.9 4.9 0 0 1 9.8 0c0 2.4-1.9 4.7-4.9 7.6z" fill="${accent}" stroke="white" stroke-width="1.4"/>`,
  );

const stopwatch = (height: number, { line, accent, face }: Paint) => {
  const middle = height - 10.5;
  return svg(
    22,
    height,
    `${face ? `<circle cx="11" cy="${middle}" r="7.5" ${face}/>` : ''}
    <circle cx="11" cy="${middle}" r="9.75" stroke="${line}" stroke-width="1.5"/>
    <path d="M7.8 1h6.4M11 1v${middle - 10.75}M18.2 ${middle - 7.2}l1.7-1.7" stroke="${line}" stroke-width="1.5" stroke-linecap="round"/>
    <path d="M11 ${middle}v-5.2" stroke="${accent}" stroke-width="1.85" stroke-linecap="round"/>`,
  );
};

const NEW = 'M1.4 27.6v-6.2l4.2 6.2v-6.2M12.2 21.4H8.6v6.2h3.6M8.6 24.5h3.2M14.4 21.4l1.7 6.2 2-5.2 2 5.2 1.7-6.2';

const calendar = ({ line, accent, face }: Paint, word: string) => {
  const part = `fill="${NAVY}" stroke="${line}" stroke-width=".6"`;
  return svg(
    33,
    29,
    `${face ? `<path d="M12 6h18v4.6H12z" ${face}/>` : ''}
    <rect x="10.5" y="4.5" width="21" height="21" rx="2.5" stroke="${line}" stroke-width="3"/>
    <path d="M12 10.6h18v1.2H12z" ${part}/>
    <rect x="14.8" y=".5" width="2.2" height="6" rx="1.1" ${part}/>
    <rect x="25" y=".5" width="2.2" height="6" rx="1.1" ${part}/>
    <rect x="22.4" y="16.6" width="6.1" height="5.5" rx="2" fill="${accent}"/>
    <path d="${NEW}" stroke="white" stroke-width="5.2" stroke-linejoin="round"/>
    <path d="${NEW}" stroke="${word}" stroke-width="1.5" stroke-linejoin="round"/>`,
  );
};

export const tabBarIcons = {
  mapSelected: () => foldedMap(25, selected),
  mapUnselected: () => foldedMap(24, unselected),
  hourlyRentSelected: () => stopwatch(26, selected),
  hourlyRentUnselected: () => stopwatch(25, unselected),
  midTermRentSelected: () => calendar(selected, BLUE),
  midTermRentUnselected: () => calendar(unselected, NAVY),
};

export const bottomBarIcons = {
  /** A cross-hair in the first of the given colours, with room around it for a shadowed button. */
  center: (colors: readonly string[]) =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 108 108" fill="none"><g transform="translate(42 42)">
    <circle cx="12" cy="12" r="4.364" fill="${colors[0]}"/>
    <circle cx="12" cy="12" r="8.7" stroke="${colors[0]}" stroke-width="2.13"/>
    <path d="M12 0v2.29M12 21.71V24M0 12h2.29M21.71 12H24" stroke="${colors[0]}" stroke-width="2.18"/></g></svg>`,
};
