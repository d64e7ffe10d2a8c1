import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { TavroText, useLanguage, useSide } from '../../../components';
import { TimeSpan } from '../../../components/lists/TimeSpan';
import { conf } from '../../../core/editions';
import { ink, onPrimary } from '../../../core/ink';
import { androidFlexDirection } from '../../../core/rtl';
import { generalIcons } from '../../../icons';
import { AddressRow } from '../card/AddressRow';
import { useLabels } from '../labels';
import type { SearchA2ACar } from './resultTypes';

export const ROW_HEIGHT = 120;

const colorOf = (isChanged = false) => (isChanged ? ink.changed : '#1f1f68');

/** A car of the list, with the times at which it is free. */
export const CarRow = memo(function CarRow({
  car,
  onPress,
}: {
  car: SearchA2ACar;
  onPress: (car: SearchA2ACar) => void;
}) {
  const language = useLanguage();
  const label = useLabels();
  const { meta, start, end, isStartFlexiable, isEndFlexiable } = car;
  const row = { flexDirection: androidFlexDirection(language) };
  const side = useSide();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={`offer ${car.id}`}
      onPress={() => onPress(car)}
      style={styles.card}
    >
      <View style={[styles.first, row]}>
        <Image source={meta?.modelImage} accessibilityLabel="" contentFit="contain" style={styles.picture} />
        <View style={styles.names}>
          <TavroText fontWeight="600" numberOfLines={1} style={side}>
            {`${meta?.manufacturer ?? ''} ${meta?.modelName ?? ''}`}
          </TavroText>
          <TavroText numberOfLines={1} style={[styles.small, side]}>
            {[meta?.transmissionName, meta?.fuelType].filter(Boolean).join(' • ')}
          </TavroText>
        </View>
        <View style={[styles.badge, { backgroundColor: conf.colors.primary }]}>
          <TavroText style={styles.distance}>{`${car.distance} ${label('kilometres')}`}</TavroText>
        </View>
      </View>
      <TimeSpan
        kind="dayMonthHourWithDot"
        start={{ time: start, color: colorOf(isStartFlexiable) }}
        end={{ time: end, color: colorOf(isEndFlexiable) }}
        logo={generalIcons.tavroLogoPale()}
      />
      <AddressRow address={car.location?.address} />
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: {
    height: ROW_HEIGHT,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    paddingBottom: 8,
    justifyContent: 'space-between',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  first: { alignItems: 'flex-start', gap: 8, marginHorizontal: -12 },
  picture: { width: 112, height: 48, marginTop: 6 },
  names: { flex: 1, paddingTop: 8 },
  small: { fontSize: 12, opacity: 0.7 },
  badge: { width: 46, height: 43, alignItems: 'center', justifyContent: 'center' },
  distance: { fontSize: 11, color: onPrimary, textAlign: 'center' },
});
