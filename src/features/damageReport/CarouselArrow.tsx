import { StyleSheet, TouchableOpacity } from 'react-native';

import { labelsWith, SvgMarkup } from '../../components';
import { conf, isIsland } from '../../core/editions';
import { generalIcons } from '../../icons';

const useLabels = labelsWith({
  left: { en: 'Previous', he: 'הקודם', es: 'Anterior' },
  right: { en: 'Next', he: 'הבא', es: 'Siguiente' },
});

const color = isIsland ? conf.colors.textColor : '#000000';

export function CarouselArrow({ side, onPress }: { side: 'left' | 'right'; onPress: () => void }) {
  const label = useLabels();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label(side)}
      onPress={onPress}
      style={[styles.button, side === 'left' ? styles.left : styles.right]}
    >
      <SvgMarkup xml={generalIcons[`${side}Arrow`](color)} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: '45%', padding: 12, zIndex: 1 },
  left: { left: 0 },
  right: { right: 0 },
});
