import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { ActivityIndicator, RefreshControl, SectionList, StyleSheet, View } from 'react-native';

import { IconWithText, SmallLoader, TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { LoadFailure } from '../../../components/loaders/Loaded';
import { wordedDate } from '../../../core/dates';
import { colors, colorsV2 } from '../../../core/palette';
import type { ReservationSummary } from '../../../data';
import { rideInfoIcons } from '../../../icons';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { useLabels } from '../labels';
import { rideLists } from '../rideLists';
import { groupByDate } from './months';
import { RideRow } from './RideRow';

const kinds = {
  past: { slice: 'myPastRides', end: 'endDate', order: 'desc', empty: 'my_rides_no_past_ride' },
  booked: { slice: 'myBookedRides', end: 'currentYear', order: 'asc', empty: 'my_rides_no_ride' },
} as const;

/** The dates between which a list shows rides, to compare them. */
function datesOf(kind: keyof typeof kinds) {
  const { startDate, [kinds[kind].end]: endDate } = getState().myRides;
  return `${Number(startDate)} ${Number(endDate)}`;
}

interface RideListProps {
  kind: keyof typeof kinds;
  onPress: (ride: ReservationSummary) => void;
}

/** Rides by month. More are loaded as the customer scrolls, and only those near the visible part are drawn. */
export function RideList({ kind, onPress }: RideListProps) {
  const { slice, end: endField, order, empty } = kinds[kind];
  const dispatch = useAppDispatch();
  const text = useTexts();
  const label = useLabels();
  const language = useLanguage();
  const side = useSide();
  const { rides, isLoading, isRefreshing, fetchedSize, batchSize } = useAppSelector((state) => state[slice]);
  const start = useAppSelector(({ myRides }) => myRides.startDate);
  const end = useAppSelector(({ myRides }) => myRides[endField]);
  const [hasFailed, setFailed] = useState(false);
  const isShown = useRef(true);
  const asked = useRef('');

  const load = useCallback(
    async (page: number) => {
      const { startDate, [endField]: endDate } = getState().myRides;
      // After a change of dates the page of the old ones isn't waited for.
      if (getState()[slice].isLoading && asked.current === datesOf(kind)) return;
      asked.current = datesOf(kind);
      setFailed(false);
      const hasCome = await dispatch(rideLists[kind].loadMyRides(page, startDate, endDate, batchSize));
      if (isShown.current) setFailed(!hasCome);
    },
    [dispatch, kind, slice, endField, batchSize],
  );
  useEffect(() => {
    isShown.current = true;
    void load(1);
    return () => {
      isShown.current = false;
    };
    // Another period begins a new list.
  }, [load, start, end]);

  const refresh = async () => {
    if (isRefreshing) return;
    const refreshed = dispatch(rideLists[kind].refreshRides(start, end, batchSize));
    // The list may reach further now. It isn't loaded once more for that.
    asked.current = datesOf(kind);
    setFailed(!(await refreshed));
  };
  // Loads the page after the last one that came. A page that failed is thus tried again.
  const loadMore = () => load(rides.length ? getState()[slice].page + 1 : 1);

  const months = useMemo(() => groupByDate(rides as ReservationSummary[], order), [rides, order]);
  const mayHaveMore = !hasFailed && fetchedSize >= batchSize;

  const nothing = (
    <View style={styles.nothing}>
      <IconWithText
        icon={{ name: 'car', svgs: rideInfoIcons, width: 56, height: 27, fill: colors().gray }}
        iconStyle={styles.emptyIcon}
        text={text(empty)}
        textStyle={styles.emptyText}
      />
    </View>
  );

  return (
    <SectionList
      sections={months}
      keyExtractor={({ id, projectType }) => `${projectType} ${id}`}
      renderSectionHeader={({ section }) => (
        <TavroText accessibilityRole="header" fontWeight="600" style={[styles.month, { color: colorsV2().text }, side]}>
          {wordedDate(`${section.key}-01`, 'monthAndYear', language)}
        </TavroText>
      )}
      renderItem={({ item }) => <RideRow ride={item} isBooked={kind === 'booked'} onPress={onPress} />}
      stickySectionHeadersEnabled={false}
      initialNumToRender={12}
      windowSize={7}
      onEndReachedThreshold={0.5}
      onEndReached={() => months.length && mayHaveMore && load(getState()[slice].page + 1)}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} tintColor={colors().primary} />}
      ListEmptyComponent={
        (isLoading && <ActivityIndicator size="large" color={colors().primary} style={styles.loading} />) ||
        (hasFailed ? null : nothing)
      }
      ListFooterComponent={
        (hasFailed && <LoadFailure text={label('failed')} onRetry={loadMore} />) ||
        (months.length && mayHaveMore ? <SmallLoader /> : null)
      }
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  month: { marginTop: 30, marginHorizontal: 24, fontSize: 16, lineHeight: 24, textAlign: 'left' },
  loading: { marginTop: 50 },
  nothing: { marginTop: 200, alignItems: 'center' },
  emptyIcon: { alignItems: 'center', marginBottom: 16 },
  emptyText: { textAlign: 'center' },
});
