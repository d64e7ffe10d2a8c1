import { Image, type ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { conf } from '../../core/editions';
import { ink } from '../../core/ink';
import { colors } from '../../core/palette';
import { Icon, type IconProps } from '../icon/Icon';
import { Col } from '../layout/Col';
import { Row } from '../layout/Row';
import { Spinner } from '../loaders/Spinner';
import { TavroText } from '../TavroText';
import { useLabels } from '../text/labels';
import { ListItem, type ListItemProps } from './ListItem';
import { RowSide } from './RowSide';

interface RightIcon {
  name?: string;
  width?: number;
  height?: number;
  color?: string;
  viewBox?: string;
}

export interface ListItemContainerProps extends ListItemProps {
  /** Returns false to leave the row empty. */
  rcIf?: () => boolean;
  style?: StyleProp<ViewStyle>;
  /** The name of the left icon, or the image when `useImage` is set. */
  icon?: string | ImageProps['source'];
  iconLeft?: string;
  svgs?: IconProps['svgs'];
  width?: number;
  height?: number;
  viewBox?: string;
  iconLeftColor?: string;
  iconLeftType?: IconProps['svgType'];
  iconLeftColors?: IconProps['colors'];
  useImage?: boolean;
  iconStyle?: StyleProp<ViewStyle>;
  forceStyleLeftIcon?: StyleProp<ViewStyle>;
  hideLeftIcon?: boolean;
  onLeftIconPress?: () => void;
  iconLeftContainerStyle?: StyleProp<ViewStyle>;
  iconRight?: RightIcon | null;
  rightSupportRtl?: boolean;
  itemRight?: string | number;
  itemRightStyle?: StyleProp<TextStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  onRightIconPress?: () => void;
  iconRightContainerStyle?: StyleProp<ViewStyle>;
  loading?: boolean;
  children?: ReactNode;
  /** What a screen reader calls the two icons when they can be pressed. */
  leftLabel?: string;
  rightLabel?: string;
}

const NO_ICON: RightIcon = { name: '', width: 21, height: 21, color: '#9b9b9b' };
const LEFT_TOUCH_AREA = { top: 10, bottom: 10, left: 20, right: 20 };

function RightPart({
  iconRight = NO_ICON,
  itemRight,
  itemRightStyle,
  rowStyle,
  svgs,
  iconStyle,
}: ListItemContainerProps) {
  if (!iconRight || iconRight.name === '') {
    return (
      <View style={styles.rightBox}>
        <TavroText style={[styles.rightText, itemRightStyle]}>{itemRight}</TavroText>
      </View>
    );
  }
  const { primary } = colors();
  return (
    <View style={[styles.rightRow, rowStyle]}>
      <TavroText
        style={[styles.besideIcon, { color: conf.colors.textColor }, itemRightStyle, { fontSize: 11, color: primary }]}
      >
        {itemRight ?? ''}
      </TavroText>
      <Icon
        name={iconRight.name}
        svgs={svgs}
        fill={iconRight.color || primary}
        width={iconRight.width || 21}
        height={iconRight.height || 21}
        viewBox={iconRight.viewBox}
        style={iconStyle}
      />
    </View>
  );
}

function LeftPart({
  useImage,
  icon,
  iconLeft,
  svgs,
  width,
  height,
  viewBox,
  iconLeftColor,
  iconLeftType,
  iconLeftColors,
  iconStyle,
  forceStyleLeftIcon,
}: ListItemContainerProps) {
  if (useImage) {
    return (
      <Image
        source={icon as ImageProps['source']}
        contentFit="contain"
        accessibilityLabel=""
        style={[styles.image, iconStyle as StyleProp<ImageStyle>]}
      />
    );
  }
  return (
    <Icon
      name={(icon as string) || iconLeft}
      svgs={svgs}
      fill={iconLeftColor || colors().secondary}
      width={width || 23}
      height={height || 23}
      viewBox={viewBox}
      svgType={iconLeftType}
      colors={iconLeftColors}
      style={[iconStyle, forceStyleLeftIcon]}
    />
  );
}

/** A list row: an icon, the lines of text, and a text or icon at the right; its children stand below. */
export function ListItemContainer(props: ListItemContainerProps) {
  const { rcIf, style, title, titleStyle, subtitleStyle, statusStyle, loading, children } = props;
  const label = useLabels();
  if (rcIf && !rcIf()) return <View />;

  const name = title === undefined || title === null || title === '' ? label('more') : `${title}`;
  return (
    <Col>
      <Row style={[styles.row, style]}>
        {!props.hideLeftIcon && (
          <RowSide
            onPress={props.onLeftIconPress}
            label={props.leftLabel ?? name}
            hitSlop={LEFT_TOUCH_AREA}
            style={props.iconLeftContainerStyle}
          >
            <LeftPart {...props} />
          </RowSide>
        )}
        <ListItem
          title={title}
          subtitle={props.subtitle}
          status={props.status}
          titleStyle={[{ color: conf.colors.textColor }, titleStyle]}
          subtitleStyle={[styles.subtitle, subtitleStyle]}
          statusStyle={[statusStyle, styles.status]}
          titleContainerStyle={props.titleContainerStyle}
          containerStyle={props.containerStyle}
          titleNumLine={props.titleNumLine}
          subtitleNumLine={props.subtitleNumLine}
          titleFontWeight={props.titleFontWeight}
          withTrailingSpaces={props.withTrailingSpaces}
          onPressTitle={props.onPressTitle}
          isCancel={props.isCancel}
          isCancelStyle={props.isCancelStyle}
          isBadge={props.isBadge}
          badgeTextStyle={props.badgeTextStyle}
          badgeBackgroundStyle={props.badgeBackgroundStyle}
        />
        {loading ? (
          <Spinner color={colors().primary} />
        ) : (
          <RowSide
            onPress={props.itemRight || props.iconRight?.name ? props.onRightIconPress : undefined}
            label={props.rightLabel ?? (props.itemRight ? `${props.itemRight}` : name)}
            hitSlop={{ top: 10, bottom: 10, left: 10, right: 10 }}
            style={props.iconRightContainerStyle}
          >
            <RightPart {...props} />
          </RowSide>
        )}
      </Row>
      {children}
    </Col>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 17, justifyContent: 'center' },
  subtitle: { marginLeft: 8, marginTop: -4 },
  status: { marginLeft: 8 },
  image: { width: 48, height: 24, zIndex: 1 },
  rightBox: { flexGrow: 1, marginTop: 5 },
  rightText: { fontSize: 13, color: ink.error },
  rightRow: { flexDirection: 'row', alignItems: 'flex-start' },
  besideIcon: { fontSize: 13, letterSpacing: -0.34, fontWeight: 'normal', marginTop: -1 },
});
