import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { SkeletonPlaceholder } from '../../../components';
import { useAppSelector } from '../../../store';
import { CarRow, ROW_HEIGHT } from './CarRow';
import { CountBox } from './CountBox';
import type { SearchA2ACar } from './resultTypes';

const GAP = 25;
const WAITING = [1, 2, 3, 4, 5, 6];

const Gap = () => <View style={styles.gap} />;

const Waiting = () => (
  <View style={styles.waiting}>
    {WAITING.map((place) => (
      <SkeletonPlaceholder key={place} style={styles.placeholder} />
    ))}
  </View>
);

interface CarListProps {
  onPress: (car: SearchA2ACar) => void;
  isInstead?: boolean;
}

/** The found cars, nearest first. Only those near the visible part are drawn. */
export const CarList = memo(function CarList({ onPress, isInstead }: CarListProps) {
  const cars = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.resultSearchA2aForList);
  return (
    <FlatList
      data={cars as SearchA2ACar[]}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <CarRow car={item} onPress={onPress} />}
      ListHeaderComponent={<CountBox isInstead={isInstead} />}
      ListEmptyComponent={Waiting}
      ItemSeparatorComponent={Gap}
      initialNumToRender={6}
      maxToRenderPerBatch={8}
      windowSize={5}
      removeClippedSubviews
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 60 },
  gap: { height: GAP },
  waiting: { gap: GAP },
  placeholder: { height: ROW_HEIGHT, marginHorizontal: 16, borderRadius: 12 },
});
