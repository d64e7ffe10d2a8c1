import { StyleSheet, View } from 'react-native';

import { isRtl } from '../../core/rtl';
import { appIcons } from '../../icons';
import { SvgMarkup } from '../icon/SvgMarkup';
import { DropDown, type DropDownProps } from '../inputs/DropDown';
import { useLanguage } from '../text/useLanguage';
import { fieldLook } from './fieldLook';

interface ChoiceProps extends Omit<DropDownProps, 'style'> {
  borderColor?: string;
}

/** A list to choose one entry from, in a box like that of a `Field`. */
export function Choice({ borderColor, ...list }: ChoiceProps) {
  const rtl = isRtl(useLanguage());
  return (
    <View style={styles.box}>
      <DropDown
        {...list}
        style={[fieldLook.box, rtl ? styles.arrowLeft : styles.arrowRight, borderColor ? { borderColor } : undefined]}
      />
      <View style={[styles.arrow, rtl ? styles.left : styles.right]}>
        <SvgMarkup xml={appIcons.dropdownArrow()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  // In narrow boxes the text would run into the arrow.
  arrowLeft: { justifyContent: 'center', paddingLeft: 24, paddingRight: 8 },
  arrowRight: { justifyContent: 'center', paddingLeft: 8, paddingRight: 24 },
  arrow: { position: 'absolute', pointerEvents: 'none' },
  left: { left: 12 },
  right: { right: 12 },
});
