import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '../../components';
import { legacyIcons } from '../../icons';
import { pop } from '../../navigation/service';

/** The arrow that leads back from a page filled by a picture. */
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
