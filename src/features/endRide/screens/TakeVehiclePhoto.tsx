import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { SvgMarkup, TavroText, useTexts } from '../../../components';
import { VehicleType } from '../../../core/operatorNumbers';
import { svgIcons } from '../../../icons';
import { Actions, reset } from '../../../navigation/service';
import { useAppDispatch, useAppSelector, type LastReservationInfo } from '../../../store';
import { isPhotoMandatory } from '../endPhoto';
import { EndPhotoCamera } from '../EndPhotoCamera';
import { useRideGone } from '../useRideGone';
import { submitVehiclePhoto } from '../vehiclePhoto';

const MOPEDS = [2, 7, 8, 9];

function VehiclePhoto({ ride }: { ride: LastReservationInfo }) {
  const { reservationId, projectId, carId, vType } = ride;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isLoading = useAppSelector(({ EndRidePhotoReducer }) => EndRidePhotoReducer.isLoading);
  const isMandatory = useAppSelector((state) => isPhotoMandatory(state, vType));
  return (
    <>
      {isMandatory && <LeavesWithRide {...ride} />}
      <EndPhotoCamera
        title={text(`take_vehicle_photo_${MOPEDS.includes(vType) ? 'moped' : 'car'}_title`)}
        outline={vType === VehicleType.car ? svgIcons.carCameraSvg() : svgIcons.mopedCameraSvg()}
        height={0.45}
        isBusy={isLoading}
        isAfterRide={!isMandatory}
        onPhoto={(photo) => dispatch(submitVehiclePhoto(reservationId, projectId, carId, photo, vType))}
      >
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={text('end_ride_tutorial_title')}
          onPress={() => Actions.photoExplanation()}
          style={styles.icon}
        >
          <SvgMarkup xml={svgIcons.infoSvg()} />
        </TouchableOpacity>
        {!isMandatory && (
          <TavroText onPress={() => Actions.rateTheTrip({ reservationId, projectId })} style={styles.skip}>
            {text('take_vehicle_photo_skip')}
          </TavroText>
        )}
      </EndPhotoCamera>
    </>
  );
}

/** Leaves the camera when the ride is over, where the photo would have ended it. */
function LeavesWithRide({ reservationId }: LastReservationInfo) {
  const trip = useAppSelector(({ tavroStateManager }) =>
    tavroStateManager.tavroState.find((one) => one.reservationId === reservationId),
  );
  useRideGone(trip ?? null, { stays: true });
  return null;
}

/** Photographs the parked car or moped. */
export default function TakeVehiclePhoto() {
  const ride = useAppSelector(({ drivingReducerV2 }) => drivingReducerV2.lastReservationInfo);
  const isKnown = !!ride;
  useEffect(() => {
    // A link opened this page, and no ride is ending.
    if (!isKnown) reset();
  }, [isKnown]);
  return ride && <VehiclePhoto ride={ride} />;
}

const styles = StyleSheet.create({
  icon: { padding: 10 },
  skip: { padding: 10, fontSize: 16, color: 'white', textDecorationLine: 'underline' },
});
