import { disc, put, solid, type Shape } from '../draw';
import { mark } from '../format';
import { circle, gradient, place, shadow } from '../frames';
import { licence, sun } from '../shapes/things';

/** What a second driver needs at hand: a pale sign on a coloured disc, with a long shadow. */

interface Colors {
  disc: readonly [string, string];
  shadow: readonly [string, string];
  pale: string;
}
const PINK: Colors = { disc: ['#FF66A9', '#F53689'], shadow: ['#E81778', '#E01F79'], pale: '#FFC9E3' };
const GREEN: Colors = { disc: ['#ABE180', '#8AC759'], shadow: ['#80BB5D', '#8AC759'], pale: '#E2FFCB' };

/** The shadow starts at the picture and ends at the lower right edge of the disc. Holes in the card throw none. */
const CARD_SHADOW = 'M10-7L17.49.49A17.5 17.5 0 0 1 .49 17.49L-10 7L-8.5 5.8H8.5V-5.8z';
const SUN_SHADOW = 'M5.66-5.66L16.67 5.35A17.5 17.5 0 0 1 5.35 16.67L-5.66 5.66z';

function invitation(canvas: string, middle: number, colors: Colors, axis: string, motif: Shape, band: string) {
  const ground = gradient(axis, [colors.disc[0], `${colors.disc[1]} 1`]);
  const fade = gradient('0 0 14 14', [colors.shadow[0], `${colors.shadow[1]} 1 0`], 'userSpaceOnUse');
  const pale = gradient('1 1 0 0', [`${colors.pale} .011`, 'white 1']);
  const [width, height] = motif.size;
  return mark(
    canvas,
    ground.def +
      fade.def +
      pale.def +
      shadow(circle(middle, 20.5, 16.5), colors.disc[1], 0.3, 2.4, 4) +
      place(
        middle,
        20.5,
        disc(0, 0, 17.5, ground.url) +
          solid(band, fade.url) +
          put(motif, pale.url, { box: `${-width / 2} ${-height / 2} ${width} ${height}` }),
      ),
  );
}

const pink = (motif: Shape, band: string) => invitation('35 35 0 0 51 51', 25.5, PINK, '0 0 1 0', motif, band);
const green = (motif: Shape, band: string) => invitation('47 48', 23.5, GREEN, '0 0 1 1', motif, band);

export const invitations = {
  SecondaryDriverPreOnboardingLic: pink(licence, CARD_SHADOW),
  SecondaryDriverPreOnboardingLicQrl: green(licence, CARD_SHADOW),
  SecondaryDriverPreOnboardingSelfi: pink(sun, SUN_SHADOW),
  SecondaryDriverPreOnboardingSelfiQrl: green(sun, SUN_SHADOW),
};
