import { StyleSheet, TouchableOpacity } from 'react-native';

import { TavroText, WideButton } from '../../../components';
import { conf } from '../../../core/editions';
import { colorsV2 } from '../../../core/palette';
import { wp } from '../../../core/sizes';
import { useAppSelector } from '../../../store';

export interface FooterProps {
  leftButtonText?: string;
  leftButtonPress?: () => void;
  rightButtonText?: string;
  rightButtonPress?: () => void;
}

/** The button "I'm here", and below it the one for the way there. */
export function AssetCardFooter({
  leftButtonText = 'Found It!',
  leftButtonPress,
  rightButtonText = 'Directions',
  rightButtonPress,
}: FooterProps) {
  const isLoading = useAppSelector(({ IamHereReducer }) => IamHereReducer.isLoading);
  return (
    <>
      <WideButton
        text={leftButtonText}
        color={conf.colors.button}
        onPress={leftButtonPress}
        isLoading={isLoading}
        style={styles.main}
      />
      <TouchableOpacity
        accessibilityRole="button"
        onPress={rightButtonPress}
        style={[styles.second, { borderColor: conf.colors.button }]}
      >
        <TavroText style={[styles.link, { color: conf.colors.link ?? colorsV2().link }]}>{rightButtonText}</TavroText>
      </TouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  main: { width: wp(88), height: 54, marginTop: 12 },
  second: {
    width: wp(88),
    height: 44,
    marginTop: 8,
    borderWidth: 1,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  link: { fontSize: 15, textDecorationLine: 'underline' },
});
