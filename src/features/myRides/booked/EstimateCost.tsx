import { StyleSheet } from 'react-native';

import { Fact } from './Fact';

/** What the trip will cost about. */
export const EstimateCost = ({ text, cost }: { text: string; cost: string }) => (
  <Fact icon="infoBig" iconLeftColor="black" title={`${text} · ${cost}`} titleStyle={styles.title} />
);

const styles = StyleSheet.create({ title: { fontSize: 13, marginTop: 3 } });
