import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTexts } from '../../../components';
import { A2AcalcState, type OfTrip } from '../../../data';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector, type FlowState } from '../../../store';
import { getDeviceLocation } from '../../position/deviceLocation';
import { useLastTrip } from '../../trip/useTrip';
import { ArrivalMap } from '../ArrivalMap';
import { BookedTimes } from '../BookedTimes';
import { AssetCard } from '../card/AssetCard';
import { chooseMapApp } from '../chooseMapApp';
import { DistanceLabel } from '../DistanceLabel';
import { forgetDirections } from '../getDirections';
import { imHere } from '../imHere';
import { hasParkingInfo, openParkingInfo } from '../parking/openParkingInfo';
import { useWayOn } from '../useWayOn';

function BookedCar({ trip }: { trip: FlowState }) {
  const dispatch = useAppDispatch();
  const [cardHeight, setCardHeight] = useState(0);
  const text = useTexts();
  const { reservationId, projectId, carId, vType, reservationDetails, locationDetails } = trip;
  const { startDate, endDate, a2aMidTerm = false, carDetails, location } = reservationDetails ?? {};
  const place = locationDetails?.location;
  const isAway = !!location?.distanceToCarInMeters;
  const leadsToParking = useAppSelector(hasParkingInfo);
  const own = (key: string) => text(`${key}${a2aMidTerm ? '_mid_term' : ''}`) || text(key) || undefined;

  useEffect(() => {
    dispatch(getDeviceLocation());
    dispatch(forgetDirections());
  }, [dispatch]);

  const showTheWay = () => {
    const { startLAT, startLNG, carFullAddress, fullAddressStart } = location ?? {};
    if (startLAT && startLNG) chooseMapApp(startLAT, startLNG, carFullAddress || fullAddressStart);
    else if (place) chooseMapApp(place.latitude, place.longitude, fullAddressStart);
  };
  return (
    <View style={styles.page}>
      <ArrivalMap pin={isAway ? 'a2aNIHP' : 'a2a'} place={place} cardHeight={cardHeight} />
      <BookedTimes
        start={startDate}
        end={endDate}
        isMidTerm={a2aMidTerm}
        onEdit={() => Actions.bookedRideInfo({ projectId, reservationId })}
      />
      <View
        pointerEvents="box-none"
        onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
        style={styles.card}
      >
        {place && <DistanceLabel to={place} style={styles.distance} />}
        <AssetCard
          titleText={own('asset_card_title_a2a_cars')}
          subtitleText={own('asset_card_subtitle_a2a_cars')}
          imageUri={carDetails?.carImageURL}
          assetName={carDetails?.carModel}
          licencePlate={carDetails?.licensePlate}
          nickName={carDetails?.nickname && `(${carDetails.nickname})`}
          address={location?.fullAddressStart}
          carFullAddress={isAway ? location?.carFullAddress : undefined}
          addressIcon="addressIconEu"
          addressIsPressable={leadsToParking}
          addressButtonPress={() => openParkingInfo({ carDetails, location })}
          leftButtonText={text('asset_card_left_button_a2a') || undefined}
          leftButtonPress={() => dispatch(imHere(carId, projectId, reservationId, vType))}
          rightButtonText={text('asset_card_right_button_a2a') || undefined}
          rightButtonPress={showTheWay}
        />
      </View>
    </View>
  );
}

/** Leads the customer to a car that was booked ahead, and takes the report of the arrival. */
export default function RoundTripArrival({ params }: { params?: OfTrip }) {
  const { trip, last } = useLastTrip(A2AcalcState, params?.reservationId);
  useWayOn(trip, last);
  return last && <BookedCar key={last.reservationId} trip={last} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#f5f5f5' },
  card: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  distance: { marginBottom: 12 },
});
