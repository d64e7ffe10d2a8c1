import dayjs from 'dayjs';
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  HorizontalDivider,
  Loaded,
  Loader,
  SceneHeader,
  SvgIcon,
  TavroText,
  useLanguage,
  useLoading,
  useTexts,
} from '../../../components';
import { Button } from '../../../components/Button';
import { DatesUtils } from '../../../core/dates';
import { conf } from '../../../core/editions';
import { figures } from '../../../core/money';
import { colorsV2 } from '../../../core/palette';
import { androidFlexDirection } from '../../../core/rtl';
import { wp } from '../../../core/sizes';
import { A2B_FLOW_ID } from '../../../data';
import { tripIcons } from '../../../icons';
import { useAppDispatch, useAppSelector, type ReservationDetails } from '../../../store';
import { driveOf } from '../booked/driveOf';
import { Fact } from '../booked/Fact';
import { renderVihicleIconByType } from '../list/RideRow';
import { fetchReservationById, getReservationInvoice, leaveRide } from '../past/pastActions';

const { dateWithHour, dateWithHourAndMonth } = DatesUtils.dateFormat;
const NONE = ' - ';

function worded(time?: string | null, language?: string, pattern = dateWithHour) {
  if (!time) return NONE;
  if (language === 'he') return DatesUtils.parseHebDateShort(time) ?? '';
  return language === 'es'
    ? (DatesUtils.parseSpanishDate(time, 'dayMonthHourWithoutDot') ?? '')
    : dayjs(time).format(pattern);
}

function Summary({ ride }: { ride: Partial<ReservationDetails> }) {
  const text = useTexts();
  const language = useLanguage();
  const { projectType = 1, startDate, endDate, location, carDetails, billing } = ride;
  const { primary, inactiveIcon } = colorsV2();
  const isOneWay = projectType === A2B_FLOW_ID;
  const times = isOneWay
    ? worded(startDate, language, dateWithHourAndMonth)
    : `${worded(startDate, language)} -\n${worded(endDate, language)}`;
  return (
    <>
      <Fact hideLeftIcon title={times} titleNumLine={2} subtitle={location?.fullAddressStart || NONE} />
      {isOneWay && (
        <Fact
          icon="gpsLocation_sml"
          iconLeftColors={{ colorA: primary }}
          title={location?.fullAddressEnd || NONE}
          subtitle={worded(endDate, language)}
        />
      )}
      <Fact
        icon={renderVihicleIconByType({ projectType, carDetails })}
        iconLeftColors={{ colorA: primary }}
        width={34}
        height={26}
        viewBox="0 0 45 40"
        title={`${carDetails?.carModel ?? ''} · ${carDetails?.licensePlate ?? ''}`}
        subtitle={driveOf(carDetails)}
      />
      <HorizontalDivider />
      <View style={[styles.total, { flexDirection: androidFlexDirection(language) }]}>
        <View style={[styles.label, { flexDirection: androidFlexDirection(language) }]}>
          <SvgIcon name="price_xml" svgs={tripIcons} colors={{ colorA: primary, colorB: inactiveIcon }} />
          <TavroText>{text('total_price_past_ride')}</TavroText>
        </View>
        <TavroText style={styles.price}>
          {text('past_ride_total').replace('${X}', () => figures(billing?.paymentRemainingAmount))}
        </TavroText>
      </View>
    </>
  );
}

interface PastRideParams {
  rideId?: number;
  projectType?: number;
}

/** A past ride: its times, places, vehicle and price. */
export default function PastRideInfo({ params = {} }: { params?: PastRideParams }) {
  const { rideId = 0, projectType } = params;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { bottom } = useSafeAreaInsets();
  const { reservationInfo, loading, hasReceipt } = useAppSelector(({ pastRideInfo }) => pastRideInfo);
  // Until the record of this ride has come, the store may hold another one.
  const ride = reservationInfo.id === rideId ? reservationInfo : undefined;

  const load = useCallback(() => dispatch(fetchReservationById(rideId, projectType)), [dispatch, rideId, projectType]);
  const rideLoading = useLoading(load);
  useEffect(() => () => void dispatch(leaveRide(rideId)), [dispatch, rideId]);

  return (
    <>
      <SceneHeader
        title="past_ride_header_title"
        subtitle={`${text('past_ride_reservation_number')} ${ride?.id ?? ''}`}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded loading={rideLoading}>{ride && <Summary ride={ride} />}</Loaded>
      </ScrollView>
      {ride && hasReceipt && (
        <Button
          onPress={() => dispatch(getReservationInvoice(rideId))}
          buttonStyle={[styles.receipt, { marginBottom: bottom + 30, backgroundColor: conf.colors.button }]}
          textStyle={styles.receiptText}
        >
          {text('download_payment_pdf')}
        </Button>
      )}
      <Loader visible={loading && !!ride} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  total: { alignItems: 'center', justifyContent: 'space-between', paddingVertical: 18 },
  label: { alignItems: 'center', gap: 10 },
  price: { fontSize: 24, lineHeight: 34 },
  receipt: { width: wp(78), height: 60, alignSelf: 'center', justifyContent: 'center', borderRadius: 20 },
  receiptText: { fontSize: 16, color: 'white', textAlign: 'center' },
});
