import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TavroText } from '../../components';
import { TimeSpan } from '../../components/lists/TimeSpan';
import { tripSearchIcons } from '../../icons';
import { useAppSelector } from '../../store';
import { NewHeader } from './NewHeader';

/** Tells where and when the car is rented. */
export function RentalHeader({ renderRight }: { renderRight?: ReactNode }) {
  const { selectedHub, selectedDateTime } = useAppSelector(({ midTermReducer }) => midTermReducer);
  const time = (text?: string) => ({ time: text, color: 'white' });
  return (
    <NewHeader
      title={selectedHub.name}
      renderRight={renderRight}
      extraInfoComponent={
        <View>
          <TavroText fontWeight="bold" numberOfLines={1} style={styles.address}>
            {selectedHub.address}
          </TavroText>
          <TimeSpan
            kind="dateHourDot"
            start={time(selectedDateTime.start)}
            end={time(selectedDateTime.end)}
            logo={tripSearchIcons.logoGrey()}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ address: { color: 'white', textAlign: 'center' } });
