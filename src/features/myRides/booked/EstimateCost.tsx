import { StyleSheet } from 'react-native';

import { ListItemContainer } from '../../../components';
import { tripIcons } from '../../../icons';

/** What the trip will cost about. */
export const EstimateCost = ({ text, cost }: { text: string; cost: string }) => (
  <ListItemContainer
    svgs={tripIcons}
    icon="infoBig"
    iconLeftColor="black"
    title={`${text} · ${cost}`}
    titleStyle={styles.title}
    containerStyle={styles.words}
    style={styles.row}
    titleFontWeight="600"
    withTrailingSpaces={false}
    iconLeftContainerStyle={styles.icon}
  />
);

const styles = StyleSheet.create({
  row: { paddingVertical: 9, alignItems: 'center' },
  icon: { width: 34, alignItems: 'center' },
  words: { marginLeft: 8 },
  title: { fontSize: 13, marginTop: 3 },
});
