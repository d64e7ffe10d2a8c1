import { conf, isCity } from '../../core/editions';
import { clockOnPrimary } from '../../core/ink';
import { IS_IOS } from '../../core/rtl';
import { A2AcalcState } from '../../data';
import { setStatusBar, type StatusBarLook } from '../../platform/statusBar';
import { getState } from '../../store';
import type { Bar, Navigator, Row } from './rows';
import { root } from './table';

const looks: Record<Bar, StatusBarLook> = {
  white: { background: '#ffffff', isTranslucent: false, content: 'dark' },
  brand: { background: conf.colors.primary, isTranslucent: false, content: clockOnPrimary },
  navy: { background: '#1f1f68', isTranslucent: false, content: 'light' },
  shade: { background: 'rgba(12, 12, 39, 0.85)', isTranslucent: false, content: 'light' },
  clear: { background: 'transparent', isTranslucent: true, content: 'light' },
  clearBrand: { background: 'transparent', isTranslucent: true, content: clockOnPrimary },
  clearDark: { background: 'transparent', isTranslucent: true, content: 'dark' },
};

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
  params?: { statusBarDark?: boolean; reservationId?: number };
}

/** Whether the trip of this page is a rental by the day. The header of its ride is blue in all editions. */
function isRental({ reservationId }: NonNullable<Shown['params']> = {}) {
  const { tavroState } = getState().tavroStateManager;
  const trip = tavroState.find((one) => one.reservationId === reservationId) ?? A2AcalcState.filterState(tavroState);
  return !!trip?.reservationDetails?.a2aMidTerm;
}

/** Sets the phone's status bar for the screen that is shown now. */
export function updateStatusBar({ routeName, params }: Shown) {
  if (!routeName) return;
  if (IS_IOS && (params?.statusBarDark === true || routeName === 'damageReport')) {
    setStatusBar({ content: 'dark' });
    return;
  }
  const bar = routeName === 'drivingA2A' && isRental(params) ? 'navy' : bars.get(routeName);
  if (bar) setStatusBar(looks[bar]);
  else if (params) setStatusBar({ content: 'light' });
}
