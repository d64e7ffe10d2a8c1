import { mark } from '../../icons';
import { line } from '../../icons/draw';
import { box, car, ink } from '../../icons/shapes/scenery';

/** Shown for a car without a picture of its own. */
export const tavroCar = mark('152 69', car(0, 0, 1))();

/** Shown when no car is free: a calendar full of crosses. */
export const noResult = mark(
  '240 200',
  box(20, 30, 200, 160, 16, ink.pale) +
    box(20, 30, 200, 36, 16, ink.blue) +
    line('M70 18V44M170 18V44', ink.night, 8) +
    [0, 1, 2, 3, 4, 5, 6, 7]
      .map((day) => {
        const [x, y] = [46 + (day % 4) * 44, 88 + Math.floor(day / 4) * 48];
        return line(`M${x} ${y}l18 18M${x + 18} ${y}l-18 18`, ink.pink, 5);
      })
      .join(''),
)();
