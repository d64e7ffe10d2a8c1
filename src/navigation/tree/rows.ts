import type { KnownTexts } from '../../core/texts';
import type { BackAction } from './backActions';

export interface HeaderRow {
  /** The key of its text. */
  title: keyof KnownTexts;
  look?: 'light' | 'brand';
  /** What the arrow does. Without this it goes back by one page. A disabled header takes no touches. */
  back?: BackAction | 'hidden' | 'disabled';
  /** Hides the arrow from a customer who must add a phone number. */
  shouldForceMethod?: true;
}

/** A screen by its file, whose default export takes `params`; or a navigator with screens of its own. */
type Content = { load: () => Promise<{ default: unknown }>; nest?: undefined } | { nest: Navigator; load?: undefined };

/** The looks of the phone's status bar, by name. */
export type Bar = 'white' | 'brand' | 'navy' | 'shade' | 'clear' | 'clearBrand' | 'clearDark';

interface Look {
  header?: HeaderRow;
  /** The status bar. A row with a header needs none: the bar matches it. Without either, the bar stays as it was. */
  bar?: Bar;
  /** The status bar in the city edition, where that differs. */
  cityBar?: Bar;
  /** First parameters; those of a request are laid over them. */
  params?: object;
  /** True: no swipe leads back from here. A route name: none does while that screen is shown. */
  lockSwipe?: true | string;
}

export type Row = Content & Look;

export type Rows = Record<string, Row>;

export interface Navigator<S extends Rows = Rows> {
  kind: 'stack' | 'drawer' | 'tabs';
  /** In order; the first is the one that opens. */
  screens: S;
}

export const stack = <const S extends Rows>(screens: S): Navigator<S> => ({ kind: 'stack', screens });
export const drawer = <const S extends Rows>(screens: S): Navigator<S> => ({ kind: 'drawer', screens });
export const tabs = <const S extends Rows>(screens: S): Navigator<S> => ({ kind: 'tabs', screens });
