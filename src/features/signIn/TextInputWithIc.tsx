import { useEffect, useState, type ComponentProps, type ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { SvgIcon, TextInput } from '../../components';
import { apiLevel, brand } from '../../platform/device';

type BaseProps = Omit<ComponentProps<typeof TextInput>, 'style' | 'placeholder'>;
type IconProps = ComponentProps<typeof SvgIcon>;

interface TextInputWithIcProps extends BaseProps {
  placeholderTxt?: string;
  isError?: boolean;
  withBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  textInputstyle?: StyleProp<TextStyle>;
  isRTL?: boolean;
  svgs?: IconProps['svgs'];
  svgName?: string;
  svgStyle?: Pick<IconProps, 'width' | 'height' | 'fill' | 'fillRule'>;
  svgType?: IconProps['svgType'];
  colors?: IconProps['colors'];
  /** The icon has its own fill even while the field is empty. */
  ignoreValueFill?: boolean;
  iconwrapper?: StyleProp<ViewStyle>;
  svgRight?: { Component: ComponentType };
}

const EMPTY_FILL = 'rgb(155,155,155)';

/** Fields of these phones want a moment before they may take the focus. */
const TOUCHY_BRANDS = ['m2002j9g', 'm2004j19c', 'm2007j20cg', 'mi', 'mix', 'poco', 'pocophone', 'redmi', 'xiaomi'];
const LAST_CALM_API_LEVEL = 28;
const FOCUS_DELAY = 100;

const setTimeoutOnAutoFocus = TOUCHY_BRANDS.includes(brand.toLowerCase()) && apiLevel > LAST_CALM_API_LEVEL;

function useEditable() {
  const [isEditable, setIsEditable] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsEditable(true), setTimeoutOnAutoFocus ? FOCUS_DELAY : 0);
    return () => clearTimeout(timer);
  }, []);
  return isEditable;
}

/** A text field of one line, with an icon before it and room for something behind it. */
export function TextInputWithIc({
  placeholderTxt = '',
  isError = false,
  withBorder = true,
  style,
  textInputstyle,
  isRTL,
  svgs,
  svgName,
  svgStyle,
  svgType = '',
  colors,
  ignoreValueFill = false,
  iconwrapper,
  svgRight,
  ...field
}: TextInputWithIcProps) {
  const editable = useEditable();
  const Right = svgRight?.Component;
  const isFilled = Boolean(field.value) || ignoreValueFill;

  return (
    <View
      style={[
        styles.row,
        { borderWidth: withBorder ? 0.5 : 0, borderColor: isError ? 'red' : 'rgba(155,155,155,0.5)' },
        style,
      ]}
    >
      {svgName && svgs ? (
        <View style={iconwrapper ?? styles.icon}>
          <SvgIcon
            {...svgStyle}
            {...{ svgs, svgType, colors }}
            name={svgName}
            fill={isFilled ? svgStyle?.fill : EMPTY_FILL}
          />
        </View>
      ) : null}
      <TextInput
        autoCapitalize="none"
        editable={editable}
        {...field}
        placeholder={placeholderTxt}
        style={[styles.text, { textAlign: isRTL ? 'right' : 'left' }, textInputstyle]}
      />
      {Right && (
        <View style={styles.right}>
          <Right />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 15, borderRadius: 12 },
  icon: { marginHorizontal: 10 },
  text: {
    flex: 1,
    minWidth: 0,
    height: 45,
    marginTop: 12,
    fontSize: 15,
    fontWeight: 'normal',
    fontStyle: 'normal',
    letterSpacing: -0.21,
    color: '#000000',
  },
  right: { flexShrink: 1, left: -10 },
});
