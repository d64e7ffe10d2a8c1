import { intro } from '../pictures/intro';

export interface IntroSlideRow {
  picture: string;
  /** The picture for languages that are read from right to left. */
  pictureHE: string;
  /** The keys of the two lines, one of which is bold. */
  lines: [key: string, isBold: boolean][];
}

export const slides: Record<string, IntroSlideRow> = {
  SlideN1: {
    picture: intro.IntroImage1,
    pictureHE: intro.IntroImage1HE,
    lines: [
      ['intro_slide1_bold', true],
      ['intro_slide1_reg', false],
    ],
  },
  SlideN2: {
    picture: intro.IntroImage2,
    pictureHE: intro.IntroImage2HE,
    lines: [
      ['intro_slide2_reg', false],
      ['intro_slide2_bold', true],
    ],
  },
  SlideN3: {
    picture: intro.IntroImage3,
    pictureHE: intro.IntroImage3,
    lines: [
      ['intro_slide3_reg', false],
      ['intro_slide3_bold', true],
    ],
  },
  SlideN4: {
    picture: intro.IntroImage4,
    pictureHE: intro.IntroImage4HE,
    lines: [
      ['intro_slide4_reg', false],
      ['intro_slide4_bold', true],
    ],
  },
};
