import { StyleSheet, View } from 'react-native';

import { SkeletonPlaceholder, TavroText, useLanguage, useTexts } from '../../../components';
import { ink } from '../../../core/ink';
import { androidFlexDirection } from '../../../core/rtl';
import { hp, wp } from '../../../core/sizes';
import { useAppSelector } from '../../../store';
import { useLabels } from '../labels';
import { useSliderPosition } from './useSliderPosition';

/** Says how many cars were found. When a card is open, it stands there instead. */
export function CountBox({ isInstead = false }: { isInstead?: boolean }) {
  const text = useTexts();
  const label = useLabels();
  const language = useLanguage();
  const count = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.resultSearchA2aForList.length);
  const isHidden = useSliderPosition(-1) >= 0;
  if (count && isHidden) return null;
  return (
    <View style={styles.box}>
      {count ? (
        <>
          {isInstead && <TavroText style={styles.instead}>{text('car_not_available_text')}</TavroText>}
          <View style={[styles.row, { flexDirection: androidFlexDirection(language) }]}>
            <TavroText fontWeight="700">{count}</TavroText>
            <TavroText>{count === 1 ? label('oneFree') : text('cars_match_search')}</TavroText>
          </View>
        </>
      ) : (
        <>
          <SkeletonPlaceholder style={{ width: wp(32), height: hp(2) }} />
          <SkeletonPlaceholder style={{ width: wp(60), height: hp(2), marginTop: 5 }} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    marginVertical: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: 'white',
  },
  instead: { color: ink.changed, textAlign: 'center' },
  row: { gap: 5 },
});
