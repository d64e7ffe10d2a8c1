import { StyleSheet, View } from 'react-native';

import { TavroText, useLanguage, useTexts } from '../../../components';
import { isCity } from '../../../core/editions';
import { colorsByVType } from '../../../core/palette';
import { androidFlexDirection, isRtl } from '../../../core/rtl';

interface HeaderStateTitleProps {
  isPending: boolean;
  vType?: number;
}

/** Says whether the trip waits or is under way, with a dot in the vehicle's colour. */
export function HeaderStateTitle({ isPending, vType = 0 }: HeaderStateTitleProps) {
  const text = useTexts();
  const language = useLanguage();
  const gap = isRtl(language) ? 0 : 9;
  return (
    <View style={[styles.row, { flexDirection: androidFlexDirection(language), gap }]}>
      <View style={[styles.dot, { backgroundColor: isCity ? '#8AC759' : colorsByVType[vType] }]} />
      <TavroText style={styles.title}>{text(isPending ? 'header_pending' : 'header_active_driving')}</TavroText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
  title: { fontSize: 24, lineHeight: 32, color: '#ffffff' },
});
