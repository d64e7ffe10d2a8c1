import type { ConfigType } from 'dayjs';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { wordedDate } from '../../core/dates';
import { androidFlexDirection, isRtl } from '../../core/rtl';
import { SvgMarkup } from '../icon/SvgMarkup';
import { TavroText } from '../TavroText';
import { useLanguage } from '../text/useLanguage';

export interface ShownTime {
  time?: ConfigType;
  color: string;
  /** Strikes the times out: they were asked for but can't be had. */
  isStruck?: boolean;
}

interface TimeSpanProps {
  kind: Parameters<typeof wordedDate>[1];
  start: ShownTime;
  end: ShownTime;
  /** An arrow from start to end. It is mirrored where the language reads the other way. */
  logo: string;
  style?: StyleProp<ViewStyle>;
}

/** The times when something begins and ends, one at each end of a row. */
export function TimeSpan({ kind, start, end, logo, style }: TimeSpanProps) {
  const language = useLanguage();
  const time = ({ time, color, isStruck }: ShownTime) => (
    <TavroText
      fontWeight="500"
      numberOfLines={1}
      adjustsFontSizeToFit
      style={[styles.time, { color }, isStruck && styles.struck]}
    >
      {wordedDate(time, kind, language)}
    </TavroText>
  );
  return (
    <View style={[styles.row, { flexDirection: androidFlexDirection(language) }, style]}>
      {time(start)}
      <View style={isRtl(language) && styles.mirrored}>
        <SvgMarkup xml={logo} />
      </View>
      {time(end)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between' },
  time: { flex: 1, fontSize: 13, lineHeight: 20, textAlign: 'center' },
  struck: { textDecorationLine: 'line-through' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
