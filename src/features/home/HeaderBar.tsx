import { Keyboard, StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { Logo } from '../../components/header/Logo';
import { onPrimary } from '../../core/ink';
import { Actions } from '../../navigation/service';
import { useLabels } from '../map/labels';
import { CreditButton } from './CreditButton';
import { RadarButton } from './RadarButton';
import { Touchable } from './Touchable';

interface HeaderBarProps {
  displayBack?: boolean;
  /** Tells the place of the part with the menu or back button. */
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The bar over the map: the menu or the way back, the logo, the credit and the radar. */
export function HeaderBar({ displayBack = false, onLayout }: HeaderBarProps) {
  const label = useLabels();

  function leave() {
    if (displayBack) Actions.main();
    else Actions.drawerOpen();
    Keyboard.dismiss();
  }

  return (
    <View style={styles.row}>
      <View style={styles.left} onLayout={onLayout}>
        <Touchable
          svg={displayBack ? 'back' : 'menuIcon'}
          iconColor={onPrimary}
          accessibilityLabel={label(displayBack ? 'back' : 'menu')}
          onPress={leave}
        />
      </View>
      <Logo />
      <View style={styles.right}>
        <CreditButton />
        <RadarButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  left: { width: '25%', alignItems: 'flex-start', paddingLeft: 8 },
  right: { width: '25%', flexDirection: 'row-reverse', alignItems: 'center', paddingRight: 14 },
});
