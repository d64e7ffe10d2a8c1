import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { Modal } from '../Modal';
import { InFrontContext } from '../sheet/OverPage';
import { useLabels } from '../text/labels';
import { LoadingPicture } from './LoadingPicture';

/** The phone's back button does nothing here: the request ends by itself. */
const stay = () => undefined;

/** Covers the screen while a request runs, unless its page has gone behind another one. */
export const Loader = memo(
  function Loader({ visible = false }: { visible?: boolean }) {
    const label = useLabels();
    const isInFront = useContext(InFrontContext);
    return (
      <Modal
        visible={visible && isInFront}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="none"
        onRequestClose={stay}
        aria-label={label('loading')}
      >
        <View style={styles.veil}>
          <View style={styles.plate} accessible accessibilityRole="progressbar" accessibilityLabel={label('loading')}>
            <LoadingPicture />
          </View>
        </View>
      </Modal>
    );
  },
  (before, after) => before.visible === after.visible,
);

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(12, 12, 39, 0.35)' },
  plate: {
    width: 120,
    height: 150,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: 'white',
    boxShadow: '0 8px 24px rgba(12, 12, 39, 0.25)',
  },
});
