import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { TavroText, useTexts } from '../../components';
import { hp } from '../../core/sizes';
import { useAppSelector } from '../../store';
import { useLabels } from '../map/labels';
import { Touchable } from './Touchable';

/** The header while the card of a round-trip car is open. */
export function VehicleCardHeader({ onBackPress }: { onBackPress: () => void }) {
  const text = useTexts();
  const label = useLabels();
  const isMarkerSelected = useAppSelector(({ v2showResultMapReducer }) => !!v2showResultMapReducer.selectedMarker);
  return (
    <LinearGradient colors={['#ffffff', '#ffffff00']} style={styles.band}>
      {isMarkerSelected && (
        <Touchable svg="back" accessibilityLabel={label('back')} onPress={onBackPress} touchableStyle={styles.back} />
      )}
      <TavroText fontWeight="bold" style={[styles.text, styles.title]}>
        {text('vehicle_card_header_round_trip')}
      </TavroText>
      <TavroText style={styles.text}>{text('vehicle_card_header_return_to_pickup_location')}</TavroText>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: { height: hp(22), paddingTop: hp(5), alignItems: 'center' },
  back: { position: 'absolute', left: 8, top: hp(4) },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#292866' },
  title: { fontSize: 18, lineHeight: 26 },
});
