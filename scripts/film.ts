import { closeSync, existsSync, openSync, rmSync, writeSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import encodeQR from 'qr';

const [WIDTH, HEIGHT, SCALE] = [480, 640, 6];
const FILM = join(tmpdir(), `tavro-film-${process.pid}.y4m`);
const [DARK, GREY, LIGHT, COLOURLESS] = [16, 120, 235, 128];

/** Lets the browser's camera play a film of one picture, again and again. */
export const CAMERA = [
  '--use-fake-ui-for-media-stream',
  '--use-fake-device-for-media-stream',
  `--use-file-for-fake-video-capture=${FILM}`,
];

export const forgetFilm = () => rmSync(FILM, { force: true });

/** Changes what the browser's camera sees: a code, or a grey wall without a text. */
export function showToCamera(text = '') {
  const code = text ? encodeQR(text, 'raw', { border: 4 }) : [];
  const size = code.length * SCALE;
  const picture = Buffer.alloc(WIDTH * HEIGHT, GREY);
  for (let y = 0; y < size; y += 1) {
    const line = ((HEIGHT - size) / 2 + y) * WIDTH + (WIDTH - size) / 2;
    code[Math.floor(y / SCALE)].forEach((isDark, x) =>
      picture.fill(isDark ? DARK : LIGHT, line + x * SCALE, line + (x + 1) * SCALE),
    );
  }
  const head = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F30:1 Ip A1:1 C420jpeg\nFRAME\n`);
  const film = Buffer.concat([head, picture, Buffer.alloc((WIDTH * HEIGHT) / 2, COLOURLESS)]);
  // The file is written over but never shortened, since a running camera would stop.
  const file = openSync(FILM, existsSync(FILM) ? 'r+' : 'w');
  writeSync(file, film, 0, film.length, 0);
  closeSync(file);
}
