import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { TavroText } from '../../../components';
import { ink } from '../../../core/ink';
import { colorsV2 } from '../../../core/palette';

interface TabsProps {
  titles: string[];
  selected: number;
  onSelect: (index: number) => void;
}

export const Tabs = ({ titles, selected, onSelect }: TabsProps) => (
  <View role="tablist" style={styles.bar}>
    {titles.map((title, index) => {
      const isSelected = index === selected;
      const color = isSelected ? colorsV2().text : ink.quiet;
      return (
        <TouchableOpacity
          key={index}
          accessibilityRole="tab"
          aria-selected={isSelected}
          onPress={() => onSelect(index)}
          style={[styles.tab, { borderBottomColor: isSelected ? color : 'transparent' }]}
        >
          <TavroText fontWeight="600" style={[styles.title, { color }]}>
            {title}
          </TavroText>
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, height: 48, justifyContent: 'center', borderBottomWidth: 2 },
  title: { fontSize: 14, textAlign: 'center' },
});
