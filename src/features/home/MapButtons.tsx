import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SvgMarkup } from '../../components';
import { isCity } from '../../core/editions';
import { colorsV2 } from '../../core/palette';
import { ANIMATION_DURATION_TOGGLE } from '../../core/sizes';
import { svgIcons } from '../../icons';
import { useAppDispatch, useAppSelector } from '../../store';
import { openHelp } from '../help/openHelp';
import { useLabels } from '../map/labels';
import { SHEET_HEIGHT } from '../map/parkings/ParkingSlider';
import { ParkingToggle } from '../map/parkings/ParkingToggle';
import { CenterIcon } from '../map/vehicleMap/CenterIcon';
import { ScanButton } from './ScanButton';
import { toggleParkings } from './toggleParkings';

const helpIcon = isCity ? 'helpSectionVSK' : 'helpSection';

/** The city edition has no tab bar over the map. */
const TAB_BAR = isCity ? 0 : 90;
const MARGIN = 16;

/** The round buttons at the lower right: help, the scanner, parkings, and back to where the customer stands. */
export function MapButtons({ isKeyboardHidden }: { isKeyboardHidden: boolean }) {
  const dispatch = useAppDispatch();
  const label = useLabels();
  const insets = useSafeAreaInsets();
  const isHelpOffered = useAppSelector(({ admin, db }) => !!db.user && !!admin.settings?.helpSectionFlagMain);
  const areParkingsShown = useAppSelector(({ v2MapReducer }) => v2MapReducer.isParkingAndPolygons);
  const isParkingOpen = useAppSelector(({ v2MapReducer }) => !!v2MapReducer.selectedParkingMarker);
  const bottom = TAB_BAR + MARGIN + (isCity ? insets.bottom : 0);

  const lift = isParkingOpen ? -SHEET_HEIGHT : 0;
  const aboveSheet = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(lift, { duration: ANIMATION_DURATION_TOGGLE }) }],
  }));

  return (
    <Animated.View pointerEvents="box-none" style={[styles.column, { bottom }, aboveSheet]}>
      {isHelpOffered && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={label('help')}
          onPress={() => dispatch(openHelp())}
          style={styles.help}
        >
          <SvgMarkup xml={svgIcons[helpIcon](colorsV2().text)} />
        </TouchableOpacity>
      )}
      <ScanButton />
      {isCity && (
        <ParkingToggle
          value={areParkingsShown}
          onPress={() => dispatch(toggleParkings())}
          height="0"
          positionStyle={styles.inColumn}
          render={isKeyboardHidden}
        />
      )}
      <CenterIcon height="0" positionStyle={styles.inColumn} render={isKeyboardHidden} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', right: 12, alignItems: 'center', gap: 12 },
  inColumn: { position: 'relative' },
  help: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
});
