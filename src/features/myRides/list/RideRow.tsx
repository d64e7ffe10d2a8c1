import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { ListItemContainer, useLanguage, useMoney, useSide, useTexts } from '../../../components';
import { DatesUtils } from '../../../core/dates';
import { overRideBundleId } from '../../../core/editions';
import { ink } from '../../../core/ink';
import { VehicleType, type ByVehicleType } from '../../../core/operatorNumbers';
import { colors } from '../../../core/palette';
import { listItemContainerRtlSUpport } from '../../../core/rtl';
import { A2A_FLOW_ID, A2B_FLOW_ID, type ReservationSummary } from '../../../data';
import { tripIcons } from '../../../icons';

const CANCELLED = 4;
const IN_QUESTION = 5;

const iconsByType: ByVehicleType<string | undefined> = {
  [VehicleType.car]: 'car_a2a_sml_new',
  [VehicleType.moped]: 'car_moped_sml_new',
  [VehicleType.kickScooter]: 'kickscooter_sml',
  [VehicleType.bicycle]: 'car_bike_sml_new',
  [VehicleType.ebike]: 'car_bike_sml_new',
  [VehicleType.wind]: 'kickscooter_sml',
};

/** The icon of a past ride's vehicle. */
export function renderVihicleIconByType({
  projectType,
  carDetails,
}: Pick<ReservationSummary, 'projectType' | 'carDetails'>) {
  if (carDetails?.vType === VehicleType.car && projectType === A2B_FLOW_ID) return 'car_a2b_sml_new';
  return iconsByType[carDetails?.vType ?? 0];
}

function bookedIcon({ projectType, carDetails }: ReservationSummary) {
  if (projectType === A2A_FLOW_ID) return 'car_a2a_sml_new';
  return carDetails?.vType === VehicleType.moped ? 'moped' : `myTripsA2B_${overRideBundleId}`;
}

function titleOf(start: string, language?: string) {
  if (language === 'en') return dayjs(start).format(DatesUtils.dateFormat.dateWithHourAndMonth);
  return language === 'es'
    ? DatesUtils.parseSpanishDate(start, 'dayMonthHourWithoutDot')
    : DatesUtils.parseHebDate(start);
}

export const isCancelled = ({ mainStatusID }: ReservationSummary) => mainStatusID === CANCELLED;

interface RideRowProps {
  ride: ReservationSummary;
  isBooked: boolean;
  onPress: (ride: ReservationSummary) => void;
}

/** One ride of a list. */
export const RideRow = memo(function RideRow({ ride, isBooked, onPress }: RideRowProps) {
  const text = useTexts();
  const money = useMoney();
  const language = useLanguage();
  const { style, containerStyle } = listItemContainerRtlSUpport(language);
  const { startDate, location, mainStatus, mainStatusID, paymentRemainingAmount: amount } = ride;
  const { primary, secondary } = colors();
  const side = useSide();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={`ride ${ride.id}`}
      disabled={isBooked && isCancelled(ride)}
      onPress={() => onPress(ride)}
    >
      <ListItemContainer
        svgs={tripIcons}
        icon={isBooked ? bookedIcon(ride) : renderVihicleIconByType(ride)}
        iconLeftColor={isBooked ? secondary : primary}
        width={45}
        height={35}
        viewBox="0 0 45 40"
        title={titleOf(startDate, language)}
        subtitle={location?.fullAddressStart}
        subtitleNumLine={1}
        isCancel={isCancelled(ride) ? text('ride_cancelled') : undefined}
        isBadge={isCancelled(ride)}
        status={mainStatusID === IN_QUESTION ? mainStatus?.name : undefined}
        statusStyle={styles.status}
        itemRight={!isBooked && amount ? money(amount) : undefined}
        itemRightStyle={styles.amount}
        iconLeftContainerStyle={styles.icon}
        withTrailingSpaces={false}
        style={[styles.row, style]}
        containerStyle={[styles.words, containerStyle]}
        titleStyle={[styles.title, side]}
        subtitleStyle={[!isCancelled(ride) && styles.subtitle, side]}
      />
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: 10, paddingHorizontal: 20 },
  icon: { width: 45, alignItems: 'center' },
  words: { marginHorizontal: 10 },
  title: { fontSize: 15 },
  subtitle: { marginLeft: 0 },
  status: { color: ink.error },
  amount: { color: 'black' },
});
