import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '../../components';
import { legacyIcons } from '../../icons';
import { pop } from '../../navigation/service';

/** Leaves a page that a picture fills. */
export function CameraBackArrow() {
  const { top } = useSafeAreaInsets();
  return (
    <IconButton
      name="back"
      xml={legacyIcons.arrowLeft('#ffffff')}
      onPress={() => pop()}
      style={[styles.button, { top: top + 16 }]}
    />
  );
}

const styles = StyleSheet.create({ button: { position: 'absolute', left: 12, padding: 16 } });
