import { StyleSheet, View } from 'react-native';

import { TavroText } from '../../../components';
import { isCity } from '../../../core/editions';
import { onPrimary } from '../../../core/ink';
import { VehicleType } from '../../../core/operatorNumbers';
import { androidFlexDirection, isRtl } from '../../../core/rtl';
import { hp } from '../../../core/sizes';
import { PROJECT_TYPE_A2A } from '../../../data';
import type { VehicleDetails } from '../../../store';

interface VehicleCardTopProps {
  item: VehicleDetails;
  selectedLanguage?: string;
}

const HEIGHT = hp(12.3);
/** On low phones the second line of a long name would stick out above the card. */
const NAME_LINES = HEIGHT < 80 ? 1 : 2;

const kilometres = (language: string) => (isRtl(language) ? 'ק"מ' : 'KM');

/** Model, plate and how far the vehicle still goes, on the card's coloured head. */
export function VehicleCardTop({ item, selectedLanguage = 'en' }: VehicleCardTopProps) {
  const { meta, licencePlate, nickName, remainingKM = 0, tavroType, vType } = item;
  const start = isRtl(selectedLanguage) ? styles.right : styles.left;
  return (
    <>
      <View style={styles.grabBar} />
      <View style={[styles.row, { flexDirection: androidFlexDirection(selectedLanguage) }]}>
        <View style={[styles.names, start]}>
          <TavroText fontWeight="600" numberOfLines={NAME_LINES} style={[styles.model, start]}>
            {`${meta?.manufacturer ?? ''} ${meta?.modelName ?? ''}`}
          </TavroText>
          <View style={styles.plateBox}>
            <TavroText numberOfLines={1} style={styles.plate}>
              {nickName ? `${licencePlate} (${nickName})` : licencePlate}
            </TavroText>
          </View>
        </View>
        {tavroType !== PROJECT_TYPE_A2A && vType !== VehicleType.bicycle && (
          <TavroText fontWeight="600" style={styles.range}>
            {remainingKM > 0 ? `${remainingKM} ${kilometres(selectedLanguage)}` : ''}
          </TavroText>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  grabBar: {
    width: 40,
    height: 4,
    borderRadius: 2,
    marginTop: 8,
    alignSelf: 'center',
    backgroundColor: `${onPrimary}80`,
  },
  row: {
    justifyContent: 'space-between',
    alignItems: 'flex-end',
    paddingHorizontal: 20,
    paddingBottom: 12,
    height: HEIGHT,
  },
  names: { width: '52%' },
  left: { alignItems: 'flex-start', textAlign: 'left' },
  right: { alignItems: 'flex-end', textAlign: 'right' },
  model: { fontSize: 18, lineHeight: 24, color: onPrimary },
  plateBox: {
    maxWidth: '100%',
    marginTop: 6,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: isCity ? onPrimary : '#6f6f9e',
  },
  plate: { color: onPrimary },
  range: { fontSize: 14, color: onPrimary },
});
