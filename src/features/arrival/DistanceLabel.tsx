import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { SvgMarkup, TavroText, useLanguage } from '../../components';
import { conf } from '../../core/editions';
import { distanceBetweenCoordinates } from '../../core/geo';
import { isRtl } from '../../core/rtl';
import { svgIcons } from '../../icons';
import { useAppSelector, type Coordinates } from '../../store';

interface DistanceLabelProps {
  to: Coordinates;
  style?: StyleProp<ViewStyle>;
}

/** How far the customer still has to walk, as the crow flies. Empty while the position is unknown. */
export function DistanceLabel({ to, style }: DistanceLabelProps) {
  const isHebrew = isRtl(useLanguage());
  const { userLat, userLng, isAssumed } = useAppSelector(({ location }) => location);
  if (isAssumed) return null;
  const metres = Math.ceil(distanceBetweenCoordinates(userLat, userLng, to.latitude, to.longitude, 'M'));
  return (
    <View pointerEvents="box-none" style={[styles.place, style]}>
      <View style={[styles.badge, { backgroundColor: conf.colors.button }, isHebrew && styles.reversed]}>
        <View style={isHebrew && styles.mirrored}>
          <SvgMarkup xml={svgIcons.distanceLableGuy()} />
        </View>
        <TavroText fontWeight="700" style={styles.text}>
          {`${metres} ${isHebrew ? 'מ׳' : 'm'}`}
        </TavroText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 68,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
  },
  reversed: { flexDirection: 'row-reverse' },
  mirrored: { transform: [{ scaleX: -1 }] },
  text: { fontSize: 13, color: 'white' },
});
