import { StyleSheet } from 'react-native';

import { ListItemContainer, useLanguage, useSide } from '../../../components';
import type { ListItemContainerProps } from '../../../components/lists/ListItemContainer';
import { listItemContainerRtlSUpport } from '../../../core/rtl';
import { tripIcons } from '../../../icons';

/** One line about a booking, with its icon. */
export function Fact({ titleStyle, subtitleStyle, ...row }: ListItemContainerProps) {
  const language = useLanguage();
  const { style, containerStyle } = listItemContainerRtlSUpport(language);
  const side = useSide();
  return (
    <ListItemContainer
      svgs={tripIcons}
      titleFontWeight="600"
      withTrailingSpaces={false}
      iconLeftContainerStyle={styles.icon}
      {...row}
      style={[styles.row, style]}
      containerStyle={[styles.words, containerStyle]}
      titleStyle={[styles.title, side, titleStyle]}
      subtitleStyle={[styles.subtitle, side, subtitleStyle]}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 9 },
  icon: { width: 34, alignItems: 'center' },
  words: { marginHorizontal: 10 },
  title: { fontSize: 14 },
  subtitle: { marginLeft: 0 },
});
