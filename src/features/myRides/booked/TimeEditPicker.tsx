import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgIcon, TavroText, useLanguage, useSide } from '../../../components';
import { hairline } from '../../../core/ink';
import { colors } from '../../../core/palette';
import { androidFlexDirection } from '../../../core/rtl';
import { tripIcons } from '../../../icons';

interface TimeEditPickerProps {
  title: string;
  date: string;
  onPress: () => void;
  disabled?: boolean;
}

/** A time of the booking that can be changed. */
export function TimeEditPicker({ title, date, onPress, disabled = false }: TimeEditPickerProps) {
  const language = useLanguage();
  const side = useSide();
  const [wasPressed, setPressed] = useState(false);
  return (
    <View style={styles.block}>
      <TavroText fontWeight="600" style={[side, disabled && styles.pale]}>
        {title}
      </TavroText>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${title}: ${date}`}
        disabled={disabled}
        onPress={() => {
          onPress();
          setPressed(true);
        }}
        style={[
          styles.box,
          { flexDirection: androidFlexDirection(language) },
          wasPressed && { borderColor: colors().text },
        ]}
      >
        <TavroText style={disabled && styles.grey}>{date}</TavroText>
        <View style={disabled && styles.pale}>
          <SvgIcon name="calendarIcon" svgs={tripIcons} width={18} height={18} />
        </View>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginVertical: 10, gap: 6 },
  pale: { opacity: 0.5 },
  grey: { color: '#8989ad' },
  box: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: hairline,
  },
});
