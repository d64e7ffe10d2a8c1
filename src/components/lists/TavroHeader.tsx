import { StyleSheet } from 'react-native';

import { legacyIcons } from '../../icons';
import { Actions } from '../../navigation/service';
import { useLabels } from '../text/labels';
import { ListItemContainer, type ListItemContainerProps } from './ListItemContainer';

interface TavroHeaderProps extends Pick<
  ListItemContainerProps,
  | 'title'
  | 'titleStyle'
  | 'subtitle'
  | 'style'
  | 'iconStyle'
  | 'onRightIconPress'
  | 'itemRight'
  | 'itemRightStyle'
  | 'iconRightContainerStyle'
  | 'iconLeftContainerStyle'
  | 'hideLeftIcon'
> {
  iconLeft?: keyof typeof legacyIcons;
  iconWidth?: number;
  iconHeight?: number;
  onIconLeftPress?: () => void;
}

const doNothing = () => undefined;

/** A header row with a back icon, for screens without the coloured bar. */
export function TavroHeader({
  subtitle = '',
  style,
  iconLeft = 'backHeaderArrow',
  iconWidth = 18,
  iconHeight = 18,
  onIconLeftPress = () => Actions.pop(),
  onRightIconPress = doNothing,
  ...rest
}: TavroHeaderProps) {
  const label = useLabels();
  return (
    <ListItemContainer
      {...rest}
      subtitle={subtitle}
      svgs={legacyIcons}
      iconLeft={iconLeft}
      width={iconWidth || 18}
      height={iconHeight || 18}
      onLeftIconPress={onIconLeftPress}
      onRightIconPress={onRightIconPress}
      leftLabel={label(iconLeft === 'backHeaderArrow' ? 'back' : 'close')}
      style={[styles.row, style]}
      containerStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', alignItems: 'center', paddingTop: 0, marginTop: 10 },
  text: { alignItems: 'center' },
});
