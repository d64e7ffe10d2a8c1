import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { HorizontalDivider, Icon, ListItem } from '../../../components';
import type { IconProps } from '../../../components/icon/Icon';
import { tripIcons } from '../../../icons';

const UNTIL_SURE = 500;

export interface AutoCompleteItemProps<Item> {
  item: Item & { title?: string; subtitle?: string; country?: string };
  title?: string;
  extraSubtitle?: boolean;
  iconLeft?: string;
  svgsLeft?: IconProps['svgs'];
  fill?: string;
  displayIcon?: boolean;
  isHorizontalDivider?: boolean;
  isRtl?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  svgType?: IconProps['svgType'];
  svgColors?: IconProps['colors'];
  onItemSelected: (item: Item) => void;
}

/** An address to choose. Of presses in quick succession only the last one counts. */
export function AutoCompleteItem<Item extends object>({
  item,
  title = item.title,
  extraSubtitle = false,
  iconLeft = 'marker_europe',
  svgsLeft = tripIcons,
  fill = '#9b9b9b',
  displayIcon = true,
  isHorizontalDivider = true,
  isRtl = false,
  titleStyle,
  subtitleStyle,
  rowStyle,
  svgType,
  svgColors,
  onItemSelected,
}: AutoCompleteItemProps<Item>) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const press = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onItemSelected(item), UNTIL_SURE);
  };

  const subtitle = extraSubtitle ? `${item.subtitle}, ${item.country}` : item.subtitle;
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={[title, subtitle].filter(Boolean).join(', ')}
        onPress={press}
        style={[styles.row, { flexDirection: isRtl ? 'row-reverse' : 'row' }, rowStyle]}
      >
        <ListItem
          title={title}
          subtitle={subtitle}
          titleNumLine={1}
          subtitleNumLine={1}
          titleStyle={titleStyle}
          subtitleStyle={subtitleStyle}
          containerStyle={isRtl && styles.end}
        />
        {displayIcon && (
          <View aria-hidden>
            <Icon
              name={iconLeft}
              svgs={svgsLeft}
              fill={fill}
              width={30}
              height={25}
              svgType={svgType}
              colors={svgColors}
            />
          </View>
        )}
      </TouchableOpacity>
      {isHorizontalDivider && <HorizontalDivider />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, alignItems: 'center', paddingHorizontal: 8 },
  end: { alignItems: 'flex-end' },
});
