import { StyleSheet, Text, View } from 'react-native';

import { conf, isCity } from '../../core/editions';
import { onPrimary } from '../../core/ink';
import { generalIcons } from '../../icons';
import { useAppSelector } from '../../store';
import { SvgMarkup } from '../icon/SvgMarkup';

const NAME = 'QuarVel';

function CityLogo() {
  const isBeta = useAppSelector(({ admin }) => !!admin.settings?.isBetaQrl);
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={NAME} style={styles.city}>
      <Text allowFontScaling={false} style={styles.name}>
        {NAME}
      </Text>
      {isBeta && (
        <Text allowFontScaling={false} style={styles.beta}>
          beta
        </Text>
      )}
    </View>
  );
}

/** The edition's name, as it is written in every language. */
export const Logo = () => (isCity ? <CityLogo /> : <SvgMarkup xml={generalIcons.logo(onPrimary)} />);

const styles = StyleSheet.create({
  city: { flexDirection: 'row', alignItems: 'flex-start' },
  name: { fontFamily: 'Poppins-Bold', fontSize: 21, lineHeight: 28, color: onPrimary },
  beta: {
    marginLeft: 4,
    paddingHorizontal: 5,
    borderRadius: 7,
    overflow: 'hidden',
    fontFamily: 'Poppins-Medium',
    fontSize: 10,
    lineHeight: 14,
    color: conf.colors.textColor,
    backgroundColor: '#ffffff',
  },
});
