import type { Model, Shape } from './models';

const wheel = (x: number, y: number, radius: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="#22263a"/><circle cx="${x}" cy="${y}" r="${radius * 0.55}" fill="#c9cedb"/>`;

const GLASS = '#31405f';

const drawings: Record<Shape, (colour: string) => string> = {
  hatch: (colour) => `
    <path d="M22 92c0-16 4-24 18-27l22-5c16-20 28-28 52-29h34c22 0 36 8 48 28l14 6c10 4 12 10 12 27 0 7-3 9-9 9H32c-7 0-10-2-10-9z" fill="${colour}"/>
    <path d="M74 60c12-14 22-19 38-20h8v22H72zM128 40h20c17 0 26 6 35 20l-2 2h-53z" fill="${GLASS}"/>
    <path d="M24 76h14l-3 8H23z" fill="#fff5cf"/><path d="M208 72h12l2 8h-12z" fill="#e5484d"/>${wheel(64, 100, 18)}${wheel(180, 100, 18)}`,
  saloon: (colour) => `
    <path d="M12 92c0-15 4-21 18-24l30-6c18-18 32-26 58-27h22c24 0 40 9 54 27l26 5c10 2 12 8 12 25 0 7-3 9-9 9H22c-7 0-10-2-10-9z" fill="${colour}"/>
    <path d="M72 62c12-13 24-18 42-19h6v21H70zM128 43h12c17 0 30 6 42 19l-2 2h-52z" fill="${GLASS}"/>
    <path d="M14 77h14l-3 8H13z" fill="#fff5cf"/><path d="M219 73h12l1 8h-12z" fill="#e5484d"/>${wheel(60, 100, 18)}${wheel(186, 100, 18)}`,
  van: (colour) => `
    <path d="M16 94c0-18 2-26 12-32l20-30c4-6 9-8 17-8h148c9 0 13 4 13 13v56c0 7-3 9-9 9H26c-7 0-10-1-10-8z" fill="${colour}" stroke="#d7dbe6"/>
    <path d="M38 60l16-24c2-3 5-4 9-4h17v28z" fill="${GLASS}"/><path d="M88 32h2v70h-2zM150 32h2v70h-2z" fill="#d7dbe6"/>${wheel(60, 100, 18)}${wheel(184, 100, 18)}`,
  moped: (colour) => `
    <path d="M70 100L86 40M74 36l22 4" stroke="#c9cedb" stroke-width="6" stroke-linecap="round"/>
    <path d="M84 44c10 0 14 6 16 16l6 30h28c2-20 12-32 30-32h26c9 0 12 6 8 15l-7 17c-4-9-11-14-21-14-12 0-20 8-22 21h-48c-7 0-10-3-12-10L78 52c-1-5 1-8 6-8z" fill="${colour}"/>
    <path d="M138 50h50c8 0 9 9 2 9h-46c-8 0-12-9-6-9z" fill="#22263a"/><circle cx="82" cy="54" r="5" fill="#fff5cf"/>${wheel(70, 102, 16)}${wheel(172, 102, 16)}`,
  scooter: (colour) => `
    <path d="M84 104L66 26H50v-7h22l17 71h84v9z" fill="${colour}"/>${wheel(88, 108, 10)}${wheel(176, 108, 10)}`,
  bicycle: (colour) => `
    <g fill="none" stroke="#22263a" stroke-width="4"><circle cx="70" cy="92" r="26"/><circle cx="174" cy="92" r="26"/></g>
    <path d="M70 92l24-44h54l26 44M94 48l28 44 26-44M122 92H70M88 30h16M96 30l-2 18M138 38h22M150 38l-2 10" fill="none" stroke="${colour}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`,
};

export const vehiclePicture = ({ shape, colour }: Model) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="260" viewBox="0 0 240 130"><ellipse cx="120" cy="119" rx="104" ry="6" fill="#000" opacity=".14"/>${drawings[shape](colour)}</svg>`;

const marks = [
  '<path d="M70 150l60-14 50 8 70-20M90 164l50-8" stroke="#f4f5f8" stroke-width="4" fill="none"/>',
  '<ellipse cx="160" cy="110" rx="54" ry="38" fill="#000" opacity=".18"/><ellipse cx="150" cy="102" rx="36" ry="24" fill="#fff" opacity=".22"/>',
  '<path d="M120 60l30 44 26-12 18 40" stroke="#22263a" stroke-width="3" fill="none"/>',
];

/** A picture of a car's damaged paint. */
export const damagePicture = (kind: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="440" viewBox="0 0 320 220"><rect width="320" height="220" fill="#5b7fd4"/><path d="M0 40h320M0 190h320" stroke="#4566b4" stroke-width="5"/>${marks[(kind - 1) % marks.length]}</svg>`;

const ways = ['M40 220V120h90V60', 'M280 220V150H150V70'];

/** A picture of the way to a parking. */
export const parkingPicture = (kind: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="440" viewBox="0 0 320 220"><rect width="320" height="220" fill="#d7dbe6"/><path d="M60 0v90M110 0v90M160 0v90M210 0v90M260 0v90" stroke="#fff" stroke-width="4"/><rect x="117" y="12" width="36" height="62" rx="10" fill="#5b7fd4"/><path d="${ways[(kind - 1) % ways.length]}" fill="none" stroke="#ff2a7f" stroke-width="6" stroke-dasharray="12 8"/></svg>`;
