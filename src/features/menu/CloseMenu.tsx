import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup, useLabels, useLanguage } from '../../components';
import { isRtl } from '../../core/rtl';
import { legacyIcons } from '../../icons';

/** The cross that closes the menu, at the end of its first line. */
export function CloseMenu({ onPress }: { onPress: () => void }) {
  const label = useLabels();
  const rtl = isRtl(useLanguage());
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label('close')}
      onPress={onPress}
      style={[styles.button, rtl ? styles.left : styles.right]}
    >
      <View style={rtl && styles.turned}>
        <SvgMarkup xml={legacyIcons.closeMenuEurope()} />
      </View>
    </TouchableOpacity>
  );
}

/** The room around the disc in the picture, which holds its shadow. */
const ROOM = 26;

const styles = StyleSheet.create({
  button: { marginVertical: 8 - ROOM },
  left: { alignSelf: 'flex-start', marginLeft: -ROOM },
  right: { alignSelf: 'flex-end', marginRight: -ROOM },
  turned: { transform: [{ rotate: '180deg' }] },
});
