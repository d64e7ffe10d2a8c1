import { useTexts } from '../../../components';
import { isCity } from '../../../core/editions';
import { useAppDispatch, type FlowState } from '../../../store';
import { kindOf } from '../arrivalKinds';
import { leadToVehicle } from '../chooseMapApp';
import { reportTap } from '../hold/reports';
import { imHere } from '../imHere';
import { AssetCard } from './AssetCard';

/** The card of a vehicle that is taken for one way. */
export function OneWayCard({ trip }: { trip: FlowState }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { cardTexts, buttonTexts, isReported } = kindOf(trip.vType);
  const { carDetails, location } = trip.reservationDetails ?? {};

  const arrive = () => {
    if (isReported) dispatch(reportTap('tap on found it!', '/5/Arrived'));
    dispatch(imHere(trip.carId, trip.projectId, trip.reservationId, trip.vType));
  };

  return (
    <AssetCard
      titleText={text(`asset_card_title_${cardTexts}`) || undefined}
      subtitleText={text(`asset_card_subtitle_${cardTexts}`) || undefined}
      imageUri={carDetails?.carImageURL}
      assetName={carDetails?.carModel}
      licencePlate={carDetails?.licensePlate}
      nickName={carDetails?.nickname && `(${carDetails.nickname})`}
      address={location?.fullAddressStart}
      addressIcon={isCity && isReported ? 'addressIconQrl' : 'addressIconEu'}
      addressIsPressable={false}
      leftButtonText={text(`asset_card_left_button_${buttonTexts}`) || undefined}
      leftButtonPress={arrive}
      rightButtonText={text(`asset_card_right_button_${buttonTexts}`) || undefined}
      rightButtonPress={() => leadToVehicle(trip)}
    />
  );
}
