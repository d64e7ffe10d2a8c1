import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { conf } from '../../../core/editions';
import { hairline } from '../../../core/ink';
import { androidFlexDirection, isRtl } from '../../../core/rtl';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { changeCategoryIndex } from '../formActions';

export interface CarCategory {
  categoryId: number;
  categoryName?: string;
  imageURL?: string;
  manufacturerModelDetails?: string;
}

const CARD = 125;
const SHOWN = 3;

function CategoryCard({ category, isActive, isFirst }: { category: CarCategory; isActive: boolean; isFirst: boolean }) {
  const side = useSide();
  return (
    <View style={[styles.card, isActive ? [styles.active, { borderColor: conf.colors.primary }] : styles.other]}>
      <TavroText fontWeight="600" numberOfLines={1} style={side}>
        {category.categoryName}
      </TavroText>
      <Image
        source={category.imageURL}
        accessibilityLabel=""
        contentFit="contain"
        priority={isFirst ? 'high' : 'normal'}
        style={styles.picture}
      />
      <TavroText numberOfLines={5} style={[styles.models, side]}>
        {category.manufacturerModelDetails}
      </TavroText>
    </View>
  );
}

/** The kinds of cars, from which the customer chooses one. */
export function CategoryCarousel() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const isHebrew = isRtl(language);
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<CarCategory>>(null);
  const categories: CarCategory[] = useAppSelector(({ v2planMyTripReducer }) => v2planMyTripReducer.carsCategoryData);
  const chosen = useAppSelector(({ v2planMyTripReducer }) => v2planMyTripReducer.categoryIndex);
  const [inset] = useState(() => Math.max(8, (width - SHOWN * CARD + 10) / 2));

  useEffect(() => {
    const known = getState().v2planMyTripReducer.carsCategoryData;
    if (known.length) dispatch(changeCategoryIndex(0, known));
  }, [dispatch]);

  const choose = (index: number) => {
    list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true });
    dispatch(changeCategoryIndex(index, categories));
  };

  return (
    <View>
      <View style={[styles.heading, { flexDirection: androidFlexDirection(language) }]}>
        <TavroText fontWeight="600">{text('plan_my_trip_select_car_category')}</TavroText>
        <TavroText>{categories[chosen]?.categoryName}</TavroText>
      </View>
      <FlatList
        ref={list}
        horizontal
        inverted={isHebrew}
        data={categories}
        extraData={chosen}
        keyExtractor={({ categoryId }) => String(categoryId)}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        snapToInterval={CARD}
        decelerationRate="fast"
        getItemLayout={(_, index) => ({ length: CARD, offset: inset + CARD * index, index })}
        initialNumToRender={SHOWN}
        maxToRenderPerBatch={SHOWN}
        windowSize={SHOWN}
        contentContainerStyle={{ paddingHorizontal: inset }}
        renderItem={({ item, index }) => (
          <TouchableOpacity
            accessibilityRole="radio"
            accessibilityLabel={item.categoryName}
            aria-checked={index === chosen}
            onPress={() => choose(index)}
            style={styles.place}
          >
            <CategoryCard category={item} isActive={index === chosen} isFirst={index === 0} />
          </TouchableOpacity>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { justifyContent: 'space-between', paddingHorizontal: 24, marginBottom: 10 },
  place: { width: CARD, paddingHorizontal: 5, paddingVertical: 8 },
  card: { height: 185, padding: 10, borderRadius: 14, borderWidth: 2, backgroundColor: 'white' },
  active: { boxShadow: '0 3px 6px rgba(31, 31, 104, 0.15)' },
  other: { borderColor: hairline, opacity: 0.7, transform: [{ scale: 0.9 }] },
  picture: { width: '100%', height: 51, marginVertical: 8 },
  models: { fontSize: 11, lineHeight: 16 },
});
