import { Pressable, StyleSheet, View } from 'react-native';

import { SvgMarkup, TavroText, useTexts } from '../../components';
import { onPrimary } from '../../core/ink';
import { appIcons } from '../../icons';
import { buildSettings } from '../../platform/buildSettings';
import { build, version } from '../../platform/device';
import { useAppDispatch, useAppSelector } from '../../store';
import { increaseDevMenuPressed, updatePressCount } from './actions';

/** After so many presses the version also shows the build number. */
const BUILD_SHOWN_AFTER = 4;

/** The developer panel is left out of builds for customers. */
const hasDeveloperPanel = __DEV__ || !!buildSettings.developerPanel;

export function Footer() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isBuildShown = useAppSelector(({ menu }) => menu.pressCounter > BUILD_SHOWN_AFTER);
  return (
    <View style={styles.row}>
      <Pressable disabled={!hasDeveloperPanel} onPress={() => dispatch(increaseDevMenuPressed())}>
        <TavroText style={styles.small}>Powered By</TavroText>
        <SvgMarkup xml={appIcons.tavroLogo_new()} />
      </Pressable>
      <Pressable onPress={() => dispatch(updatePressCount())} style={styles.version}>
        <TavroText style={styles.small}>
          {`${text('menu_version')} ${version} ${isBuildShown ? `(${build})` : ''}`}
        </TavroText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end', padding: 30 },
  small: { fontSize: 12, color: onPrimary },
  version: { minHeight: 44, justifyContent: 'flex-end' },
});
