import { Icon } from '../../../components';
import type { IconProps } from '../../../components/icon/Icon';
import { tripIcons } from '../../../icons';
import { AddressRow, type AddressRowProps } from './AddressRow';

const LOCK = 4000;

/**
 * All rows share this time, until which taps are ignored: a chosen row moves the map, and a second one would move it
 * elsewhere.
 */
let lockedUntil = 0;

interface Props extends AddressRowProps {
  item?: { title?: string; subtitle?: string };
  iconLeft?: string;
  iconRight?: string;
  svgsLeft?: IconProps['svgs'];
  svgsRight?: IconProps['svgs'];
  svgType?: IconProps['svgType'];
  svgColors?: IconProps['colors'];
  fill?: string;
  onItemSelected: () => void;
}

/** A suggested address. It is chosen by the first tap. */
export function AutoCompleteItem({ item, title, subtitle, onItemSelected, ...rest }: Props) {
  const {
    iconLeft,
    iconRight,
    svgsLeft = tripIcons,
    svgsRight = tripIcons,
    fill = '#9b9b9b',
    svgType,
    svgColors,
  } = rest;

  const choose = () => {
    if (Date.now() < lockedUntil) return;
    lockedUntil = Date.now() + LOCK;
    onItemSelected();
  };

  const icon = (name: string | undefined, svgs: IconProps['svgs'], side: number, colors?: IconProps['colors']) =>
    name &&
    svgs && <Icon name={name} svgs={svgs} svgType={svgType} colors={colors} fill={fill} width={side} height={side} />;

  return (
    <AddressRow
      {...rest}
      title={title ?? item?.title}
      subtitle={subtitle ?? item?.subtitle}
      before={icon(iconLeft, svgsLeft, 16, svgColors)}
      after={icon(iconRight, svgsRight, 25)}
      onPress={choose}
    />
  );
}
