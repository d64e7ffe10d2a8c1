import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { HorizontalDivider, Icon } from '../../../components';
import type { IconProps } from '../../../components/icon/Icon';
import { useDebounced } from '../../../components/useDebounced';
import { tripIcons } from '../../../icons';
import { AddressRow } from './AddressRow';

const UNTIL_SURE = 500;

export interface AutoCompleteItemProps<Item> {
  item: Item & { title?: string; subtitle?: string; country?: string };
  title?: string;
  extraSubtitle?: boolean;
  iconLeft?: string;
  svgsLeft?: IconProps['svgs'];
  fill?: string;
  displayIcon?: boolean;
  isHorizontalDivider?: boolean;
  isRtl?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  svgType?: IconProps['svgType'];
  svgColors?: IconProps['colors'];
  onItemSelected: (item: Item) => void;
}

/** An address to choose. Of presses in quick succession only the last one counts. */
export function AutoCompleteItem<Item extends object>({
  item,
  title = item.title,
  extraSubtitle = false,
  iconLeft = 'marker_europe',
  svgsLeft = tripIcons,
  fill = '#9b9b9b',
  displayIcon = true,
  isHorizontalDivider = true,
  isRtl = false,
  rowStyle,
  svgType,
  svgColors,
  onItemSelected,
  ...look
}: AutoCompleteItemProps<Item>) {
  const choose = useDebounced(() => onItemSelected(item), UNTIL_SURE);
  const icon = displayIcon && (
    <Icon name={iconLeft} svgs={svgsLeft} fill={fill} width={30} height={25} svgType={svgType} colors={svgColors} />
  );
  return (
    <>
      <AddressRow
        {...look}
        title={title}
        subtitle={extraSubtitle ? `${item.subtitle}, ${item.country}` : item.subtitle}
        isRtl={isRtl}
        after={icon}
        onPress={choose}
        rowStyle={[isRtl && { flexDirection: 'row-reverse' }, rowStyle]}
      />
      {isHorizontalDivider && <HorizontalDivider />}
    </>
  );
}
