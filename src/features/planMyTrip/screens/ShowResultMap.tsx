import { useRoute } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDebounced } from '../../../components/useDebounced';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { eventBus } from '../../../core/eventBus';
import { softGround } from '../../../core/ink';
import type { BottomSheetHandle } from '../../../navigation/appContext';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { a2AmarkerSelectedFromList, resetA2aCars } from '../../map/vehicleMap/selectVehicle';
import { CarList } from '../results/CarList';
import { Empty } from '../results/Empty';
import { Header } from '../results/Header';
import { isOnMap, type ResultView, type SearchA2ACar } from '../results/resultTypes';
import { StationMap } from '../results/StationMap';
import { useSliderPosition } from '../results/useSliderPosition';

const UNTIL_MAP = 100;

interface ShowResultMapProps {
  params?: { hideTabBar?: boolean };
}

/** The cars that a round-trip search found, as a list or on the map. */
export default function ShowResultMap(_props: ShowResultMapProps) {
  const dispatch = useAppDispatch();
  // Whether these cars are offered in place of a certain one. After a search from the form there was none.
  const isInstead = useRoute().name === 'A2aListView';
  const isLoading = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.loadingA2A);
  const cars = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.resultSearchA2aForList);
  const [view, setView] = useState<ResultView>('list');
  const card = useRef<BottomSheetHandle>(null);
  const isCardOpen = useSliderPosition(-1) >= 0;
  useNoWayBack();

  const [shown, setShown] = useState<typeof cars>();
  if (!isLoading && shown !== cars) {
    setShown(cars);
    setView(cars.length ? 'list' : 'emptyList');
  }

  const openCard = useDebounced(() => card.current?.expand(1), UNTIL_MAP);
  const choose = useCallback(
    async (car: SearchA2ACar) => {
      await dispatch(a2AmarkerSelectedFromList(car));
      setView('mapSingalMarker');
      openCard();
    },
    [dispatch, openCard],
  );

  const back = () => {
    if (!isOnMap(view)) {
      eventBus.emit('hideBottomNavigationListener', false);
      Actions.pop();
      return;
    }
    card.current?.collapse();
    if (view === 'mapSingalMarker' || !isCardOpen) setView('list');
  };

  const toggle = () => {
    dispatch(resetA2aCars());
    setView(isOnMap(view) ? 'list' : 'mapAllMarker');
  };
  const isSettled = !isLoading && view !== 'emptyList' && !isCardOpen;

  return (
    <View style={styles.page}>
      <Header view={view} onBack={back} onToggle={isSettled ? toggle : undefined} />
      <View style={[styles.content, isOnMap(view) && StyleSheet.absoluteFill]}>
        <View style={[styles.content, view !== 'list' && styles.hidden]}>
          <CarList onPress={choose} isInstead={isInstead} />
        </View>
        {view === 'emptyList' && <Empty />}
        {isOnMap(view) && <StationMap key={view} view={view} cardRef={card} isInstead={isInstead} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: softGround },
  content: { flex: 1 },
  hidden: { display: 'none' },
});
