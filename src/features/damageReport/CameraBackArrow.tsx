import { StyleSheet, TouchableOpacity } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SvgMarkup, useLabels } from '../../components';
import { legacyIcons } from '../../icons';
import { pop } from '../../navigation/service';

/** Leaves a page that a picture fills. */
export function CameraBackArrow() {
  const label = useLabels();
  const { top } = useSafeAreaInsets();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label('back')}
      onPress={() => pop()}
      style={[styles.button, { top: top + 16 }]}
    >
      <SvgMarkup xml={legacyIcons.arrowLeft('#ffffff')} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ button: { position: 'absolute', left: 12, padding: 16 } });
