import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconButton, TavroText, useTexts } from '../../components';
import { svgIcons } from '../../icons';
import { reset } from '../../navigation/service';

/** The upper row of a reservation's header: back to the map, and on to its changes. */
export function HeaderUpperPart({ color = '#ffffff', onPress }: { color?: string; onPress: () => void }) {
  const text = useTexts();
  return (
    <View style={styles.row}>
      <IconButton name="back" xml={svgIcons.backIcon(color)} onPress={() => reset()} style={styles.button} />
      <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.button}>
        <TavroText style={[styles.text, { color }]}>{text('header_edit')}</TavroText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 10, paddingTop: 4 },
  button: { minWidth: 44, minHeight: 44, paddingHorizontal: 10, justifyContent: 'center' },
  text: { fontSize: 16 },
});
