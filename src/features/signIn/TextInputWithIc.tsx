import { useEffect, useState, type ComponentProps, type ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { SvgIcon, TextInput } from '../../components';
import { fieldLook } from '../../components/form/fieldLook';
import { ink } from '../../core/ink';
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
  /** Keeps the icon's own fill while the field is empty. */
  ignoreValueFill?: boolean;
  iconwrapper?: StyleProp<ViewStyle>;
  svgRight?: { Component: ComponentType };
}

const EMPTY_FILL = 'rgb(155,155,155)';

/** On phones of these brands a field has to wait a moment before it takes the focus. */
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

/** A text field of one line, with an icon before it and room for an element after it. */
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
        fieldLook.box,
        { flexDirection: isRTL ? 'row-reverse' : 'row', borderWidth: withBorder ? 1 : 0 },
        isError && { borderColor: ink.error },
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
        style={[fieldLook.typed, styles.text, { textAlign: isRTL ? 'right' : 'left' }, textInputstyle]}
      />
      {Right && <Right />}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { marginHorizontal: 12 },
  text: { flex: 1, minWidth: 0, paddingHorizontal: 4 },
});
