import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup, useLabels, useLanguage } from '../../components';
import { isRtl } from '../../core/rtl';
import { legacyIcons } from '../../icons';

/** Stands at the far end of the menu's first line. */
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

/** The picture's own, around its disc: it holds the shadow. */
const ROOM = 26;

const styles = StyleSheet.create({
  button: { marginVertical: 8 - ROOM },
  left: { alignSelf: 'flex-start', marginLeft: -ROOM },
  right: { alignSelf: 'flex-end', marginRight: -ROOM },
  turned: { transform: [{ rotate: '180deg' }] },
});
