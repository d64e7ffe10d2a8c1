import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { NotifiDot, SvgIcon, TavroText, useLanguage, useSide, useTexts } from '../../components';
import { OncePressable } from '../../components/buttons/touchables';
import { onPrimary } from '../../core/ink';
import { colorsV2 } from '../../core/palette';
import { isRtl } from '../../core/rtl';
import { appIcons } from '../../icons';
import { jump, pop, reset } from '../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../store';
import { type Entry, isCurrent } from './entries';

/** One line of the menu. It opens its page directly over the map, and closes all other pages. */
export function MenuItem({ entry }: { entry: Entry }) {
  const { icon, width = 16, height = 16, colors, opens, isLast } = entry;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const rtl = isRtl(useLanguage());
  const side = useSide();
  const [isBusy, setBusy] = useState(false);
  const label = useAppSelector((state) => (typeof entry.label === 'string' ? text(entry.label) : entry.label(state)));
  const hasDot = useAppSelector((state) => !!entry.hasDot?.(state));

  const press = async () => {
    if (typeof opens === 'string') {
      if (isCurrent(opens)) return pop();
      reset();
      return jump(opens, { gotFromMenu: true });
    }
    setBusy(true);
    await dispatch(opens());
    return setBusy(false);
  };

  return (
    <OncePressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={isBusy}
      onPress={press}
      style={[styles.row, { flexDirection: rtl ? 'row-reverse' : 'row' }, isLast && styles.gap]}
    >
      <View style={styles.icon}>
        {isBusy ? (
          <ActivityIndicator size="small" color={onPrimary} />
        ) : (
          <SvgIcon {...{ width, height, colors }} name={icon} svgs={appIcons} fill={colorsV2().secondary} />
        )}
      </View>
      <View style={styles.shrink}>
        <TavroText style={[styles.text, side]}>{label}</TavroText>
        {hasDot && <NotifiDot isHeb={rtl} />}
      </View>
    </OncePressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, alignItems: 'center', gap: 16, paddingHorizontal: 30 },
  gap: { marginBottom: 24 },
  icon: { width: 24, alignItems: 'center' },
  shrink: { flexShrink: 1 },
  text: { fontSize: 16, color: onPrimary },
});
