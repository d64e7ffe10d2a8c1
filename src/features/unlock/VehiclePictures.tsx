import { StyleSheet, View } from 'react-native';

import { SvgMarkup } from '../../components';
import { VehicleType } from '../../core/operatorNumbers';
import { A2BcalcState } from '../../data';
import { mark } from '../../icons';
import { put, type Shape } from '../../icons/draw';
import * as vehicles from '../../icons/shapes/vehicles';
import { useAppSelector } from '../../store';
import { useTrip } from '../trip/useTrip';

const inWhite = (vehicle: Shape) => mark('64 44', put(vehicle, '#FFFFFF', { box: '4 4 56 36', weight: 2 }));

/** In the order in which they stand side by side. */
const pictures = {
  kickScooter: inWhite(vehicles.kickScooter),
  ebike: inWhite(vehicles.bicycle),
  moped: inWhite(vehicles.moped),
  car: inWhite(vehicles.car),
};

type Name = keyof typeof pictures;

/** Reserved vehicles that are drawn over the camera which opens them. */
const reserved: Record<number, Name | undefined> = {
  [VehicleType.kickScooter]: 'kickScooter',
  [VehicleType.wind]: 'kickScooter',
  [VehicleType.ebike]: 'ebike',
};

/** What to point the camera at: the reserved vehicle, or all kinds that the region's customers reserve by their code. */
export function VehiclePictures({ isUnlocking }: { isUnlocking: boolean }) {
  const { vType = 0 } = useTrip(A2BcalcState) ?? {};
  const offered: Partial<Record<Name, boolean>> | undefined = useAppSelector(
    ({ admin, mainReducer }) => admin.settings.scanScreenImages?.[mainReducer.selectedRegion ?? ''],
  );
  const isShown = (name: Name) => (isUnlocking ? reserved[vType] === name : !!offered?.[name]);
  return (
    <View style={styles.row}>
      {(Object.keys(pictures) as Name[]).filter(isShown).map((name) => (
        <SvgMarkup key={name} xml={pictures[name]()} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center', gap: 14, minHeight: 44 } });
