import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DropDown, Loaded, TavroButton, TavroText, useLoading, useSide, useTexts } from '../../../components';
import { useDebounced } from '../../../components/useDebounced';
import { hairline } from '../../../core/ink';
import { Actions } from '../../../navigation/service';
import type { MapHandle } from '../../../platform/map';
import { getState, useAppDispatch, useAppSelector, type Hub } from '../../../store';
import { AppMap } from '../../map/vehicleMap/AppMap';
import { HubMarker } from '../../map/vehicleMap/markers/HubMarker';
import { getHubs, setSelectedHub } from '../actions';
import { NewHeader } from '../NewHeader';

const SOMEWHERE = { latitude: 32.0658288, longitude: 34.7779898 };
const span = (degrees: number) => ({ latitudeDelta: degrees, longitudeDelta: degrees });
const MOVE = 1000;
const ROOM = { top: 50, right: 30, bottom: 20, left: 30 };

const isSame = (one: Hub, other?: Hub) => one.latitude === other?.latitude && one.longitude === other.longitude;

/** Asks at which hub the car is rented. */
export default function MidTermLocation({ params }: { params?: { selectedHub?: Hub } }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const map = useRef<MapHandle>(null);
  const known = useAppSelector(({ v2MapReducer }) => v2MapReducer.hubs);
  const loaded = useAppSelector(({ midTermReducer }) => midTermReducer.hubs);
  const hubs: Hub[] = known?.length ? known : loaded;
  const given = params?.selectedHub;
  const [shownGiven, setShownGiven] = useState(given);
  const [hub, setHub] = useState(given);
  if (given !== shownGiven) {
    setShownGiven(given);
    setHub(given);
  }
  const [place] = useState(() => {
    const { userLat, userLng } = getState().location;
    return userLat && userLng ? { latitude: userLat, longitude: userLng } : SOMEWHERE;
  });
  const side = useSide();

  const { state, again } = useLoading(useCallback(() => dispatch(getHubs()), [dispatch]));

  const move = ({ latitude, longitude }: Hub, degrees: number) =>
    map.current?.animateToRegion({ latitude, longitude, ...span(degrees) }, MOVE);
  const comeCloser = useDebounced((chosen: Hub) => move(chosen, 0.003), MOVE);
  const goTo = (chosen?: Hub) => {
    if (!chosen) return;
    move(chosen, 0.02);
    comeCloser(chosen);
  };
  const choose = (chosen: Hub) => {
    setHub(chosen);
    goTo(chosen);
  };
  const [isMapReady, setMapReady] = useState(false);
  const isOpen = isMapReady && !hub && hubs.length > 0;
  useEffect(() => {
    if (isOpen) map.current?.fitToCoordinates(hubs, { edgePadding: ROOM, animated: false });
  }, [isOpen, hubs]);
  const goOn = () => {
    if (!hub) return;
    dispatch(setSelectedHub(hub));
    Actions.navigateTo('midTermDates');
  };

  return (
    <>
      <NewHeader displayCredits />
      <ScrollView contentContainerStyle={styles.content}>
        <TavroText accessibilityRole="header" fontWeight="bold" style={[styles.title, side]}>
          {text('mid_term_location_title', 'Mid term car rent')}
        </TavroText>
        <TavroText style={[styles.text, side]}>
          {text(
            'mid_term_location_description',
            'Need a car for a long time? Rent for long periods at affordable prices between points in the city.',
          )}
        </TavroText>
        <TavroText fontWeight="bold" style={side}>
          {text('mid_term_pickup_and_return', 'Pickup and return location')}
        </TavroText>
        <Loaded loading={{ state: hubs.length ? 'loaded' : state, again }}>
          <DropDown
            name={text('mid_term_pickup_and_return', 'Pickup and return location')}
            options={hubs.map(({ address }) => address)}
            index={hubs.findIndex((one) => isSame(one, hub))}
            placeholder={hub?.address ?? text('mid_term_location_placeholder', 'Select location')}
            onSelect={(index) => choose(hubs[index])}
            style={styles.field}
          />
        </Loaded>
        <View style={styles.map}>
          <AppMap
            ref={map}
            gestures={false}
            initialRegion={{ ...place, ...span(0.009) }}
            onMapReady={() => {
              setMapReady(true);
              goTo(hub);
            }}
          >
            {(hub ? [hub] : hubs).map((one) => (
              <HubMarker key={one.address} hub={one} label={one.address} onPress={choose} />
            ))}
          </AppMap>
        </View>
      </ScrollView>
      <TavroButton
        buttonText={text('mid_term_continue', 'Continue')}
        disabledCondition={!hub}
        handleSubmitPress={goOn}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 24, gap: 14 },
  title: { fontSize: 20, lineHeight: 30 },
  text: { fontSize: 14, lineHeight: 21 },
  field: { height: 48, paddingHorizontal: 12, borderWidth: 1, borderRadius: 12, borderColor: hairline },
  map: { height: 150, borderRadius: 16, overflow: 'hidden' },
});
