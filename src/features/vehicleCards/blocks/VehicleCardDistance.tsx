import { StyleSheet, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage } from '../../../components';
import { conf } from '../../../core/editions';
import { distanceBetweenCoordinates } from '../../../core/geo';
import { isRtl } from '../../../core/rtl';
import { mapPinIcons } from '../../../icons';
import { useAppSelector, type RootState } from '../../../store';

const shownVehicle = ({ v2showResultMapReducer: { cardCars, cardCarsA2a }, v2vehicleCard }: RootState) =>
  cardCars ?? cardCarsA2a?.[v2vehicleCard.currentIndex];

/** How far the customer walks to the vehicle on the card. */
export function VehicleCardDistance() {
  const isHebrew = isRtl(useLanguage());
  const vehicle = useAppSelector(shownVehicle);
  const { userLat, userLng, isAssumed } = useAppSelector(({ location }) => location);
  const { latitude = 0, longitude } = vehicle?.location ?? {};
  const isKnown = !!longitude && !isAssumed;
  const metres = isKnown ? Math.ceil(distanceBetweenCoordinates(userLat, userLng, latitude, longitude, 'M')) : '';
  return (
    <View
      style={[
        styles.badge,
        { backgroundColor: conf.colors.button },
        isHebrew && styles.reversed,
        vehicle && !isKnown && styles.hidden,
      ]}
    >
      {isKnown && (
        <>
          <View style={isHebrew && styles.mirrored}>
            <SvgMarkup xml={mapPinIcons.walkingMan()} />
          </View>
          <TavroText style={styles.text}>{isHebrew ? ` ${metres} מ׳ ` : ` ${metres} m`}</TavroText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 56,
    height: 24,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
  reversed: { flexDirection: 'row-reverse' },
  hidden: { opacity: 0 },
  mirrored: { transform: [{ scaleX: -1 }] },
  text: { fontSize: 11, color: 'white' },
});
