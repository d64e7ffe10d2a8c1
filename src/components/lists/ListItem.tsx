import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import type { FontWeight } from '../text/fontFamily';
import { framed } from './framed';
import { type CancelMarker, Subtitle } from './Subtitle';
import { Title } from './Title';

type Line = string | number | null;

export interface ListItemProps extends CancelMarker {
  title?: Line;
  subtitle?: Line;
  status?: Line;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  statusStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  titleNumLine?: number;
  subtitleNumLine?: number;
  onPressTitle?: () => void;
  titleFontWeight?: FontWeight;
  withTrailingSpaces?: boolean;
}

const isShown = (line?: Line) => line !== undefined && line !== null && line !== '';

/** Title, subtitle and status of a row. Without `onPressTitle` a touch passes on to what lies beneath. */
export function ListItem({
  title,
  subtitle,
  status,
  titleStyle,
  subtitleStyle,
  statusStyle,
  titleContainerStyle,
  containerStyle,
  titleNumLine,
  subtitleNumLine,
  onPressTitle,
  titleFontWeight,
  withTrailingSpaces = true,
  ...marker
}: ListItemProps) {
  const written = (line?: Line) => (withTrailingSpaces ? framed(line) : `${line}`);

  const titleLine = isShown(title) ? (
    <Title
      style={titleContainerStyle}
      textStyle={titleStyle}
      numberOfLines={titleNumLine}
      {...{ titleFontWeight, withTrailingSpaces }}
    >
      {written(title)}
    </Title>
  ) : null;

  return (
    <View style={[styles.block, containerStyle]} pointerEvents={onPressTitle ? 'auto' : 'none'}>
      {titleLine && onPressTitle ? (
        <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={onPressTitle}>
          {titleLine}
        </TouchableOpacity>
      ) : (
        titleLine
      )}
      {isShown(subtitle) && (
        <Subtitle {...marker} textStyle={subtitleStyle} numberOfLines={subtitleNumLine}>
          {written(subtitle)}
        </Subtitle>
      )}
      {isShown(status) && (
        <Subtitle {...marker} textStyle={statusStyle} numberOfLines={subtitleNumLine}>
          {written(status)}
        </Subtitle>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { flex: 1, position: 'relative' } });
