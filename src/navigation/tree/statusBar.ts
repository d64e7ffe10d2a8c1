import { conf, isCity } from '../../core/editions';
import { onPrimary } from '../../core/ink';
import { IS_IOS } from '../../core/rtl';
import { setStatusBar, type StatusBarLook } from '../../platform/statusBar';
import type { Navigator, Row } from './rows';
import { root } from './table';

const white: StatusBarLook = { background: '#ffffff', isTranslucent: false, content: 'dark' };
const brand: StatusBarLook = {
  background: conf.colors.primary,
  isTranslucent: false,
  content: onPrimary === '#ffffff' ? 'light' : 'dark',
};
const shade: StatusBarLook = { background: 'rgba(12, 12, 39, 0.85)', isTranslucent: false, content: 'light' };
const clear: StatusBarLook = { background: 'transparent', isTranslucent: true, content: 'light' };
const clearDark: StatusBarLook = { background: 'transparent', isTranslucent: true, content: 'dark' };

const looks = { white, brand, shade, clear, clearDark };

/** How the status bar looks over a screen. */
export type Bar = keyof typeof looks;

function barOf({ header, bar, cityBar }: Row): Bar | undefined {
  if (isCity && cityBar) return cityBar;
  return bar ?? (header && (header.look === 'brand' ? 'brand' : 'white'));
}

const barsOf = ({ screens }: Navigator): [string, Bar][] =>
  Object.entries(screens).flatMap(([name, row]): [string, Bar][] => {
    if (row.nest) return barsOf(row.nest);
    const bar = barOf(row);
    return bar ? [[name, bar]] : [];
  });

const bars = new Map(barsOf(root));

interface Shown {
  routeName?: string;
  params?: { statusBarDark?: boolean };
}

/** Sets the phone's status bar for the screen that is shown now. */
export function updateStatusBar({ routeName, params }: Shown) {
  if (!routeName) return;
  if (IS_IOS && (params?.statusBarDark === true || routeName === 'damageReport')) {
    setStatusBar({ content: 'dark' });
    return;
  }
  const bar = bars.get(routeName);
  if (bar) setStatusBar(looks[bar]);
  else if (params) setStatusBar({ content: 'light' });
}
