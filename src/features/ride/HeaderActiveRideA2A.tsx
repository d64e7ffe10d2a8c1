import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconButton, TavroText, useLanguage, useTexts } from '../../components';
import { wordedDate } from '../../core/dates';
import { conf } from '../../core/editions';
import { onPrimary, rentalBlue } from '../../core/ink';
import { svgIcons } from '../../icons';
import { Actions } from '../../navigation/service';
import type { FlowState } from '../../store';
import { useToldFuel, type Fuel } from './fuel';
import { FuelBanner } from './FuelBanner';
import { headerBar, isLow } from './headerLook';
import { HeaderToster } from './HeaderToster';

const plain = [conf.colors.primary, conf.colors.primary] as const;

interface HeaderActiveRideA2AProps {
  trip: FlowState;
  fuel: Fuel;
  /** Opens the booking, whose times can be changed. */
  onPress: () => void;
}

/** The header of a round trip: its end, the way back to the map, and what the customer should do. */
export function HeaderActiveRideA2A({ trip, fuel, onPress }: HeaderActiveRideA2AProps) {
  const text = useTexts();
  const language = useLanguage();
  const { endDate, a2aMidTerm } = trip.reservationDetails ?? {};
  const isOver = Number(trip.reservationDate?.toEndSecondsRemained) < 0;
  const toldFuel = useToldFuel(fuel);
  const color = a2aMidTerm ? 'white' : onPrimary;
  return (
    <>
      {!!toldFuel && <FuelBanner fuel={toldFuel} isUnderStrip={isOver} />}
      {isOver && <HeaderToster fuel={toldFuel} />}
      <LinearGradient colors={a2aMidTerm ? rentalBlue : plain} style={styles.bar}>
        <IconButton
          name="back"
          xml={svgIcons.backIcon(color)}
          onPress={() => Actions.main({ type: 'reset' })}
          style={styles.side}
        />
        <View style={styles.texts}>
          <TavroText fontWeight="600" numberOfLines={2} style={[styles.title, { color }]}>
            {text(isOver ? 'ended_ride' : 'active_ride')}
          </TavroText>
          <TavroText numberOfLines={2} style={[styles.end, { color }]}>
            {`${text('driving_a2a_ends_on')} ${wordedDate(endDate, 'dayMonthHour', language)}`}
          </TavroText>
        </View>
        <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.side}>
          <TavroText style={[styles.edit, { color }]}>{text('header_edit')}</TavroText>
        </TouchableOpacity>
      </LinearGradient>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { ...headerBar, flexDirection: 'row' },
  side: {
    minWidth: isLow ? 52 : 64,
    paddingHorizontal: 8,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, alignItems: 'center' },
  title: { fontSize: isLow ? 18 : 23, textAlign: 'center' },
  end: { fontSize: isLow ? 12 : 14, opacity: 0.8, textAlign: 'center' },
  edit: { fontSize: 16 },
});
