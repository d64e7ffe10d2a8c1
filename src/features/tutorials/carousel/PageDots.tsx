import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { labelsWith, useLanguage } from '../../../components';
import { androidFlexDirection } from '../../../core/rtl';
import type { CarouselState } from './useCarousel';

interface PageDotsProps {
  carousel: CarouselState;
  activeColor: string;
}

const INACTIVE = '#D9D9D9';

const useLabels = labelsWith({ page: { en: 'Page', he: 'עמוד', es: 'Página' } });

export function PageDots({ carousel: { count, live, onPressPagination }, activeColor }: PageDotsProps) {
  const language = useLanguage();
  const label = useLabels();
  return (
    <View accessibilityRole="tablist" style={[styles.row, { flexDirection: androidFlexDirection(language) }]}>
      {Array.from({ length: count }, (_, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="tab"
          accessibilityLabel={`${label('page')} ${index + 1}`}
          aria-selected={index === live}
          onPress={() => onPressPagination(index)}
          style={styles.touch}
        >
          <View style={[styles.dot, { backgroundColor: index === live ? activeColor : INACTIVE }]} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

/** Room around each dot, so that a thumb hits it. */
const ROOM = 16;
const DOT = 10;

const styles = StyleSheet.create({
  row: { justifyContent: 'center' },
  touch: { padding: ROOM, marginVertical: -ROOM / 2 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
});
