import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '../../core/palette';
import { OncePressable } from '../buttons/touchables';
import { Icon, type IconProps } from '../icon/Icon';
import { useLabels } from '../text/labels';
import { ratingIcons } from './ratingIcons';

interface RatingProps {
  rating?: number;
  ratingCount?: number;
  icon?: Pick<IconProps, 'name' | 'width' | 'height' | 'fill'>;
  onRatingChange?: (rating: number) => void;
  style?: StyleProp<ViewStyle>;
}

const STAR = { name: 'star', width: 40, height: 40 };
const FILLED = '#FFD700';

/** Stars to tap. Later changes of its properties have no effect. */
export function Rating({ onRatingChange, style, icon: givenIcon = STAR, ...given }: RatingProps) {
  const label = useLabels();
  const [rating, setRating] = useState(given.rating ?? 5);
  const [{ ratingCount, empty, icon }] = useState({
    ratingCount: given.ratingCount ?? 5,
    empty: colors().gray,
    icon: givenIcon,
  });

  const rate = (stars: number) => {
    setRating(stars);
    onRatingChange?.(stars);
  };

  return (
    <View style={[styles.row, style]} accessibilityRole="radiogroup" accessibilityLabel={label('stars')}>
      {Array.from({ length: ratingCount }, (_, index) => index + 1).map((stars) => (
        <OncePressable
          key={stars}
          accessibilityRole="radio"
          accessibilityLabel={`${stars} ${label(stars === 1 ? 'star' : 'stars')}`}
          aria-checked={stars === rating}
          hitSlop={{ top: 4, bottom: 4 }}
          onPress={() => rate(stars)}
          style={styles.star}
        >
          <Icon svgs={ratingIcons} fill={stars <= rating ? FILLED : empty} {...icon} />
        </OncePressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { marginHorizontal: 2.5 },
});
