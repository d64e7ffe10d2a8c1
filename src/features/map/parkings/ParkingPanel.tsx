import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { conf, isCity } from '../../../core/editions';
import { onPrimary } from '../../../core/ink';
import { isRtl } from '../../../core/rtl';
import type { FreeParkingSpot, Parking } from '../../../store';
import { colorByVtype } from '../vehicleMap/vehicleTypeColors';

const CITY_BORDER = '#E0F1D4';

interface ParkingPanelProps {
  spot?: FreeParkingSpot | Parking | null;
  /** The vehicle type for which the spot is. */
  vType?: number;
  children?: ReactNode;
}

/** The content of the parking sheets: for which vehicles a spot is, and where it lies. */
export function ParkingPanel({ spot, vType, children }: ParkingPanelProps) {
  const text = useTexts();
  const isRightToLeft = isRtl(useLanguage());
  const side = useSide();
  const words = [text(`navigate_slider_parking_type_${vType}`), text('navigate_slider_parking')];
  const title = (isRightToLeft ? words.reverse() : words).filter(Boolean).join(' ');
  const borderColor = isCity ? CITY_BORDER : colorByVtype[vType ?? 0];
  return (
    <View style={[styles.frame, { backgroundColor: conf.colors.primary }]}>
      <View style={styles.grabBar} />
      <TavroText fontWeight="bold" numberOfLines={1} style={[styles.title, side]}>
        {title}
      </TavroText>
      <View style={[styles.panel, { borderColor }]}>
        <TavroText fontWeight="bold" numberOfLines={1} style={[styles.line, side]}>
          {text('parking_location')}
        </TavroText>
        <TavroText numberOfLines={1} style={[styles.line, side]}>
          {spot?.fullAddress || spot?.address}
        </TavroText>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  grabBar: { width: 40, height: 4, borderRadius: 2, marginTop: 8, alignSelf: 'center', backgroundColor: onPrimary },
  title: { marginHorizontal: 20, marginTop: 2, marginBottom: 8, fontSize: 16, lineHeight: 24, color: onPrimary },
  panel: {
    flex: 1,
    paddingTop: 10,
    paddingHorizontal: 20,
    backgroundColor: '#ffffff',
    borderTopWidth: 5,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  line: { fontSize: 14, lineHeight: 22 },
});
