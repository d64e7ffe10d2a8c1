import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';

import { SvgIcon, TavroText, useLanguage, useSide, useTexts } from '../../components';
import { conf } from '../../core/editions';
import { androidFlexDirection, IS_IOS, isRtl } from '../../core/rtl';
import { ANIMATION_DURATION, hp } from '../../core/sizes';
import { inRideIcons } from '../../icons';
import { Actions } from '../../navigation/service';
import type { Fuel } from './fuel';
import { HEADER_HEIGHT, STRIP_END } from './headerLook';

const HEIGHT = IS_IOS ? 125 : 135;
const TOP = hp(IS_IOS ? 13 : 9);
const TOP_UNDER_STRIP = hp(IS_IOS ? 28 : 25);

interface FuelBannerProps {
  fuel: Exclude<Fuel, ''>;
  /** Whether the strip about the overdue return stands above this one. */
  isUnderStrip: boolean;
}

/** Says during a round trip that the car needs fuel, and how to fill it up. */
export function FuelBanner({ fuel, isUnderStrip }: FuelBannerProps) {
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  const explain = () =>
    Actions.webViewPage({
      link: text('low_fuel_during_ride_webview_link'),
      title: 'low_fuel_during_ride_webview_header',
      onBackPressed: Actions.pop,
    });
  const [top, covered] = isUnderStrip ? [TOP_UNDER_STRIP, STRIP_END] : [TOP, HEADER_HEIGHT];
  return (
    <Animated.View entering={FadeInUp.duration(ANIMATION_DURATION / 3)} style={[styles.band, { top }]}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={explain}
        style={[styles.row, { flexDirection: androidFlexDirection(language), paddingTop: Math.max(0, covered - top) }]}
      >
        <SvgIcon svgs={inRideIcons} name={`${fuel}Fuel${isRtl(language) ? 'He' : 'En'}`} width={41} height={41} />
        <TavroText style={[styles.text, side, { color: conf.colors.textColor }]}>
          {text(`${fuel}_fuel_during_ride_banner_description`)}
        </TavroText>
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: HEIGHT,
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  row: { flex: 1, alignItems: 'center', paddingHorizontal: 24, gap: 16 },
  text: { flex: 1, fontSize: 16 },
});
