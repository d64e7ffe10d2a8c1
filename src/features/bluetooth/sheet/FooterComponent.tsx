import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '../../../components';
import { conf } from '../../../core/editions';
import { colorsV2 } from '../../../core/palette';

interface FooterComponentProps {
  action: string;
  subaction: string;
  callbackAction: (() => void) | null;
  callbackSubAction: (() => void) | null;
}

/** The sheet's buttons. A press doesn't close the sheet, since what it starts shows the next state there. */
export const FooterComponent = ({ action, subaction, callbackAction, callbackSubAction }: FooterComponentProps) => (
  <View style={styles.footer}>
    {!!action && callbackAction && (
      <TouchableOpacity accessibilityRole="button" onPress={callbackAction} style={styles.button}>
        <Text style={styles.action}>{action}</Text>
      </TouchableOpacity>
    )}
    {!!subaction && callbackSubAction && (
      <Text onPress={callbackSubAction} style={[styles.link, { color: colorsV2().link }]}>
        {subaction}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  footer: { height: 100, marginBottom: 24, alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch' },
  button: {
    width: '82%',
    height: 59,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: conf.colors.button,
  },
  action: { fontSize: 18, color: 'white', textAlign: 'center' },
  link: { marginTop: 10, textDecorationLine: 'underline' },
});
