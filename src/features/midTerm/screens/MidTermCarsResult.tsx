import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { TavroText, useLanguage, useTexts } from '../../../components';
import { softGround } from '../../../core/ink';
import { androidFlexDirection } from '../../../core/rtl';
import { useAppDispatch, useAppSelector } from '../../../store';
import { useLabels } from '../../planMyTrip/labels';
import { dropQuestion, MT_GET_CAR } from '../actions';
import { CarCard } from '../car/CarCard';
import { noResult } from '../pictures';
import { RentalHeader } from '../RentalHeader';

const Gap = () => <View style={styles.gap} />;

/** The cars that can be rented for the chosen time. */
export default function MidTermCarsResult() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const label = useLabels();
  const language = useLanguage();
  const cars = useAppSelector(({ midTermReducer }) => midTermReducer.carList);
  useEffect(() => () => dispatch(dropQuestion()), [dispatch]);
  return (
    <View style={styles.page}>
      <RentalHeader />
      <FlatList
        data={cars}
        keyExtractor={({ id }) => String(id)}
        scrollEnabled={cars.length > 0}
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          cars.length ? (
            <View style={[styles.count, { flexDirection: androidFlexDirection(language) }]}>
              <TavroText fontWeight="bold">{cars.length}</TavroText>
              <TavroText>
                {cars.length === 1
                  ? label('oneFree')
                  : text('mid_term_cars_result_matches', 'Cars matches your search ')}
              </TavroText>
            </View>
          ) : null
        }
        ListEmptyComponent={
          <View style={styles.nothing}>
            <TavroText style={styles.nothingText}>{text('mid_term_cars_result_not_found')}</TavroText>
            <SvgXml xml={noResult} width={240} height={200} />
          </View>
        }
        renderItem={({ item }) => <CarCard car={item} onPress={() => dispatch(MT_GET_CAR(item.vehicleid))} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: softGround },
  content: { alignItems: 'center', paddingTop: 16, paddingBottom: 40 },
  count: { gap: 6, marginBottom: 16 },
  gap: { height: 20 },
  nothing: { marginTop: 40, alignItems: 'center', gap: 24, paddingHorizontal: 32 },
  nothingText: { fontSize: 15, lineHeight: 23, textAlign: 'center' },
});
