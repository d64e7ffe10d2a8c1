import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { SvgMarkup } from '../../../components';
import { ISLAND_EDITION, overRideBundleId } from '../../../core/editions';
import { hp } from '../../../core/sizes';
import { bottomBarIcons } from '../../../navigation/tree/tabs/icons';
import { useAppDispatch } from '../../../store';
import { useLabels } from '../labels';
import { RoundButton } from '../RoundButton';
import { centerMapToCurrentLocation } from './centerMap';

const colors: Record<string, string> = { [ISLAND_EDITION]: '#312F90', default: '#1f1f68' };

interface CenterIconProps {
  /** The distance from the bottom, as a share of the screen's height. */
  height?: string;
  /** Called in place of moving the home map to the customer. */
  onPress?: () => void;
  render?: boolean;
  positionStyle?: StyleProp<ViewStyle>;
  isVisible?: boolean;
}

/** A round button that moves the map back to the customer's position. */
export function CenterIcon({ height = '13.2%', onPress, render = true, positionStyle }: CenterIconProps) {
  const dispatch = useAppDispatch();
  const label = useLabels();
  if (!render) return null;
  return (
    <View style={[styles.place, { bottom: hp(height) }, positionStyle]}>
      <RoundButton label={label('center')} onPress={onPress ?? (() => dispatch(centerMapToCurrentLocation(true)))}>
        <View style={styles.icon}>
          <SvgMarkup xml={bottomBarIcons.center([colors[overRideBundleId] ?? colors.default])} />
        </View>
      </RoundButton>
    </View>
  );
}

/** The drawing has room around it. */
const ICON_SIDE = 120;

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end', alignItems: 'center' },
  icon: { width: ICON_SIDE, height: ICON_SIDE },
});
