import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Loader, TavroText, useTexts } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { conf } from '../../../core/editions';
import { softGround } from '../../../core/ink';
import { hp, wp } from '../../../core/sizes';
import { A2BcalcState } from '../../../data';
import { Actions, reset } from '../../../navigation/service';
import type { StillPhoto } from '../../../platform/camera';
import { useAppDispatch, useAppSelector } from '../../../store';
import { PairButton } from '../../photo/PairButton';
import { useHasPhoto } from '../../photo/useHasPhoto';
import { useLastTrip } from '../../trip/useTrip';
import { endRide } from '../endRide';
import { useLabels } from '../labels';
import { submitMMPhoto } from '../microMobility';
import { RefusalPopups } from '../RefusalPopups';
import { useRideGone } from '../useRideGone';

function Confirmation({ image }: { image: StillPhoto }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const label = useLabels();
  const { trip, last } = useLastTrip(A2BcalcState);
  const isLoading = useAppSelector(({ drivingReducerV2 }) => drivingReducerV2.loading);
  useRideGone(trip, { stays: true });

  const submit = () => {
    const { reservationId, projectId, carId, vType } = last ?? {};
    if (!reservationId) reset();
    else if (trip) dispatch(submitMMPhoto(reservationId, projectId!, carId!, image, vType!));
    // The ride was ended elsewhere, so its photo isn't wanted any more. The app goes on as after any end.
    else dispatch(endRide(reservationId, projectId!, carId!, vType!));
  };
  return (
    <SafeAreaView style={styles.page}>
      <TavroText accessibilityRole="header" style={styles.title}>
        {label('wellInPicture')}
      </TavroText>
      <Image source={image.uri} contentFit="cover" accessibilityLabel="" style={styles.photo} />
      <View style={styles.buttons}>
        <PairButton text={text('retake_photo_mm')} onPress={() => Actions.takePhotoMM()} isOutlined />
        <PairButton text={text('submit_to_end_trip_mm')} onPress={submit} />
      </View>
      <RefusalPopups onRetry={submit} />
      <Loader visible={isLoading} />
    </SafeAreaView>
  );
}

/** Shows the photo of the parked vehicle, to send it or take another. It stays until the ride has ended. */
export default function PhotoConfirmationMM({ params }: { params: { image: StillPhoto } }) {
  return useHasPhoto(params) && <Confirmation {...params} />;
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'space-between' },
  title: { marginTop: 20, fontSize: 20, color: conf.colors.textColor },
  photo: { width: wp(78), height: hp(60), borderRadius: 20, backgroundColor: softGround },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginBottom: 20, paddingHorizontal: 24 },
});
