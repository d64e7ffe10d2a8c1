import { StyleSheet, View } from 'react-native';

import { SvgMarkup } from '../../../components';
import { isCity } from '../../../core/editions';
import { addAlpha, INACTIVE_COLOR } from '../../../core/palette';
import { creditIcons } from '../../../icons';
import { creditStyles } from '../creditStyles';
import { CreditProgressJokerIcon } from './CreditProgressJokerIcon';
import { ring, SIZE } from './rings';

interface CreditProgressIconProps {
  color: string;
  /** The name of an icon in `creditIcons`. */
  svg: string;
  progress?: number;
  isDisabled?: boolean;
}

const FADED = 0.6;

/** The kind of vehicle for which a credit is, in a ring that shows how much is left. */
export function CreditProgressIcon({ color, svg, progress = 0, isDisabled = false }: CreditProgressIconProps) {
  if (!isCity && svg === 'joker' && color !== INACTIVE_COLOR && progress >= 1) {
    return <CreditProgressJokerIcon progress={progress} isDisabled={isDisabled} />;
  }
  const icon = isCity
    ? creditIcons.qrlCar()
    : svg === 'joker'
      ? creditIcons.joker(true)
      : creditIcons[svg as keyof typeof creditIcons]?.(color, isDisabled);
  return (
    <View style={[creditStyles.centered, styles.icon]}>
      <SvgMarkup xml={ring(progress, isDisabled ? addAlpha(color, FADED) : color)} style={StyleSheet.absoluteFill} />
      {icon && <SvgMarkup xml={icon} />}
    </View>
  );
}

const styles = StyleSheet.create({ icon: { width: SIZE, height: SIZE } });
