import dayjs from 'dayjs';
import { Image } from 'expo-image';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useSide, useTexts } from '../../../components';
import type { Picture } from '../../../components/popups/popupTable';
import { getCurrent } from '../../../core/clock';
import { wordedDate } from '../../../core/dates';
import { ink } from '../../../core/ink';
import { androidFlexDirection, isRtl } from '../../../core/rtl';
import { generalIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { linkColor } from './looks';
import { getMonthlyWaiverData } from './monthlyWaiver';
import { banners } from './pictures';

interface BannerProps {
  picture: Picture;
  /** Not for pictures with a tick or a clock, which are the same in every language. */
  isMirrored?: boolean;
  onPress: () => void;
  children: ReactNode;
}

function Banner({ picture, isMirrored = false, onPress, children }: BannerProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.banner, { minHeight: picture.style.height }]}
    >
      <Image
        source={picture.source}
        contentFit="fill"
        accessibilityLabel=""
        style={[StyleSheet.absoluteFill, isMirrored && styles.mirrored]}
      />
      {children}
    </TouchableOpacity>
  );
}

function OfferWaiverBanner() {
  const text = useTexts();
  const side = useSide();
  const language = useLanguage();
  const rtl = isRtl(language);
  const arrow = rtl ? generalIcons.leftArrow : generalIcons.rightArrow;
  return (
    <Banner picture={banners.offer} isMirrored={rtl} onPress={() => Actions.monthlyWaiverOffer()}>
      <View style={[styles.column, rtl && styles.atRight]}>
        <View>
          <TavroText fontWeight="600" style={[styles.title, side]}>
            {text('monthly_waiver_offer_banner_title')}
          </TavroText>
          <TavroText style={side}>{text('monthly_waiver_offer_banner_subtitle')}</TavroText>
        </View>
        <View style={[styles.more, { flexDirection: androidFlexDirection(language) }]}>
          <TavroText style={[styles.link, { color: linkColor }]}>
            {text('monthly_waiver_offer_banner_subtitle2')}
          </TavroText>
          <View style={styles.arrow}>
            <SvgMarkup xml={arrow(linkColor)} />
          </View>
        </View>
      </View>
    </Banner>
  );
}

function ActiveWaiverBanner() {
  const text = useTexts();
  return (
    <Banner picture={banners.covered} onPress={() => Actions.monthlyWaiverCovered()}>
      <View style={styles.middle}>
        <TavroText fontWeight="600" style={[styles.title, styles.centered]}>
          {text('monthly_waiver_renew_banner_title')}
        </TavroText>
        <TavroText style={[styles.centered, styles.quiet]}>{text('monthly_waiver_renew_banner_subtitle')}</TavroText>
      </View>
    </Banner>
  );
}

function EndWaiverBanner() {
  const text = useTexts();
  const language = useLanguage();
  const dueDate = useAppSelector(({ MonthlyWaiverReducer }) => MonthlyWaiverReducer.dueDate);
  const day = wordedDate(dueDate, 'MonthDateAndYear', language);
  return (
    <Banner picture={banners.end} onPress={() => Actions.monthlyWaiverEnd()}>
      <View style={styles.middle}>
        <TavroText fontWeight="600" style={[styles.title, styles.centered]}>
          {text('monthly_waiver_expires_banner_title')}
        </TavroText>
        <TavroText style={[styles.centered, styles.quiet]}>
          {text('monthly_waiver_expires_banner_subtitle') + day}
        </TavroText>
      </View>
    </Banner>
  );
}

const byState: Record<number, (() => ReactNode) | undefined> = {
  1: ActiveWaiverBanner,
  2: OfferWaiverBanner,
  3: EndWaiverBanner,
};
const OFFERED = 2;

/** How the customer is covered by the month, or may be. */
export function MonthlyWaiverBanners() {
  const dispatch = useAppDispatch();
  const { waiverState, price } = useAppSelector(({ MonthlyWaiverReducer }) => MonthlyWaiverReducer);

  useEffect(() => {
    const known = getState().MonthlyWaiverReducer;
    // The cover may have run out while the phone lay in a pocket. During a purchase this answer would end the wait for
    // it, and the customer could buy a second time.
    const isOver = !known.isLoading && !!known.dueDate && dayjs(known.dueDate).isBefore(getCurrent());
    if (known.waiverState === null || isOver) dispatch(getMonthlyWaiverData());
  }, [dispatch]);

  if (!waiverState) return null;
  const isForSale = price?.price !== null && price?.price !== 0;
  const Shown = waiverState === OFFERED && !isForSale ? undefined : byState[waiverState];
  return <View style={styles.area}>{Shown && <Shown />}</View>;
}

const styles = StyleSheet.create({
  area: { width: '100%', alignItems: 'center', paddingVertical: 12 },
  banner: { width: '88%', maxWidth: 320, justifyContent: 'center' },
  mirrored: { transform: [{ scaleX: -1 }] },
  column: { flexGrow: 1, width: '64%', padding: 16, justifyContent: 'space-between' },
  atRight: { alignSelf: 'flex-end' },
  title: { fontSize: 16 },
  more: { alignItems: 'center', gap: 8 },
  link: { fontSize: 14 },
  arrow: { transform: [{ scale: 0.7 }] },
  middle: { paddingHorizontal: 56, gap: 4 },
  centered: { textAlign: 'center' },
  quiet: { color: ink.quiet },
});
