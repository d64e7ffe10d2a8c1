import { useEffect, type RefObject } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SkeletonPlaceholder, TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { TimeSpan } from '../../../components/lists/TimeSpan';
import { BottomSlide, type BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { conf } from '../../../core/editions';
import { androidFlexDirection } from '../../../core/rtl';
import { hp, wp } from '../../../core/sizes';
import { generalIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector, type VehicleDetails } from '../../../store';
import { AddressRow } from '../../planMyTrip/card/AddressRow';
import { ModelPicture } from '../../vehicleCards/blocks/ModelPicture';
import { VehicleCardFeeBox } from '../../vehicleCards/blocks/VehicleCardFeeBox';
import { handleReservButton } from '../reserveRental';

/** Low windows give the open sheet a higher share, so that its button is in sight. */
const HEIGHTS = ['25%', Math.max(hp(47), 330)];
const UNTIL_OPEN = 300;
const DARK = '#1f1f68';

function CarFacts({ car }: { car: VehicleDetails }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  const period = useAppSelector(({ midTermReducer }) => midTermReducer.selectedDateTime);
  return (
    <>
      <View style={[styles.top, { flexDirection: androidFlexDirection(language) }]}>
        <TavroText fontWeight="600" numberOfLines={2} style={[styles.model, side]}>
          {`${car.meta?.manufacturer ?? ''} ${car.meta?.modelName ?? ''}`}
        </TavroText>
        <ModelPicture item={car} />
      </View>
      <AddressRow address={car.location?.address} />
      <TimeSpan
        kind="dateHourDot"
        start={{ time: car.start ?? period.start, color: DARK }}
        end={{ time: car.end ?? period.end, color: DARK }}
        logo={generalIcons.tavroLogoPale()}
      />
      <VehicleCardFeeBox item={car} />
      <TavroText accessibilityRole="link" onPress={() => Actions.fullPricing({ item: car })} style={styles.link}>
        {text('mid_term_car_slider_full_pricing_btn')}
      </TavroText>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => dispatch(handleReservButton(car, period))}
        style={[styles.button, { backgroundColor: conf.colors.button }]}
      >
        <TavroText fontWeight="600" style={styles.buttonText}>
          {text('reserve_button')}
        </TavroText>
      </TouchableOpacity>
    </>
  );
}

const Waiting = () => (
  <>
    <SkeletonPlaceholder style={{ width: wp(48), height: hp(10) }} />
    <SkeletonPlaceholder style={{ width: wp(60), height: 14 }} />
    <SkeletonPlaceholder style={{ width: wp(70), height: 14 }} />
  </>
);

/** A sheet with the chosen car over its map. It opens by itself. */
export function CarSlider({ sheet }: { sheet: RefObject<BottomSlideHandle | null> }) {
  const car = useAppSelector(({ midTermReducer }) => midTermReducer.car);
  useEffect(() => {
    const timer = setTimeout(() => sheet.current?.expand(), UNTIL_OPEN);
    return () => clearTimeout(timer);
  }, [sheet]);
  return (
    <BottomSlide
      isPart
      ref={sheet}
      snapPointss={HEIGHTS}
      backgroundComponent={null}
      content={<View style={styles.sheet}>{car?.id ? <CarFacts car={car as VehicleDetails} /> : <Waiting />}</View>}
    />
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    marginHorizontal: 20,
    paddingHorizontal: 20,
    paddingTop: 14,
    gap: 8,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: 'white',
    boxShadow: '0 0 16px rgba(0, 0, 0, 0.2)',
  },
  top: { alignItems: 'center', justifyContent: 'space-between' },
  model: { flex: 1, fontSize: 16, lineHeight: 24 },
  link: { alignSelf: 'center', padding: 6, textDecorationLine: 'underline', textAlign: 'center' },
  button: { width: '100%', height: 50, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 17, color: 'white', textAlign: 'center' },
});
