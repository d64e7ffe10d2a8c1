import Slider from '@react-native-community/slider';
import { StyleSheet, View } from 'react-native';

import { TavroText, useLanguage, useSide, useTexts } from '../../components';
import { conf } from '../../core/editions';
import { hairline } from '../../core/ink';
import { isRtl } from '../../core/rtl';
import { useAppDispatch, useAppSelector } from '../../store';
import { stroke } from './circleLook';
import { setRadius } from './search';

const PALE = 'rgba(31, 31, 104, 0.5)';

/** Asks how far the customer would walk to a car. */
export function RadarBottomRange() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const side = useSide();
  const unit = isRtl(useLanguage()) ? ' מ׳' : ' m';
  const { radius, isActive, loading, radarSettings } = useAppSelector(({ radar }) => radar);
  const { min_value: least, max_value: most, step } = radarSettings;
  const isFixed = isActive || loading;
  const color = isActive ? PALE : conf.colors.textColor;
  const marks = Array.from({ length: Math.floor(most / step) }, (_, index) => (index + 1) * step);
  return (
    <View>
      <TavroText style={[styles.title, side]}>{text('search_radius_title_text')}</TavroText>
      <Slider
        accessibilityLabel={text('search_radius_title_text')}
        minimumValue={least}
        maximumValue={most}
        step={step}
        value={radius}
        aria-valuenow={radius}
        aria-valuemin={least}
        aria-valuemax={most}
        disabled={isFixed}
        minimumTrackTintColor={color}
        maximumTrackTintColor={hairline}
        thumbTintColor={isFixed ? PALE : stroke}
        onSlidingComplete={(value) => dispatch(setRadius(value))}
        style={styles.slider}
      />
      <View style={styles.marks}>
        {marks.map((mark) => (
          <View key={mark} style={styles.mark}>
            <TavroText style={styles.line}>|</TavroText>
            <TavroText style={[styles.label, { color }]}>{`${mark}${unit}`}</TavroText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 14, color: conf.colors.textColor, marginTop: 14 },
  slider: { width: '100%', height: 40 },
  marks: { flexDirection: 'row', justifyContent: 'space-between' },
  mark: { alignItems: 'center' },
  line: { fontSize: 10, color: hairline },
  label: { fontSize: 12 },
});
