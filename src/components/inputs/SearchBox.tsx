import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from '../../core/palette';
import { IS_IOS, isRtl } from '../../core/rtl';
import { Icon, type IconProps } from '../icon/Icon';
import { CardSection } from '../layout/CardSection';
import { Spinner } from '../loaders/Spinner';
import { TavroText } from '../TavroText';
import { TextInput, type TextInputProps } from './TextInput';

type Field = Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'placeholder' | 'multiline' | 'textContentType' | 'onFocus' | 'onBlur'
>;

interface SearchBoxProps extends Field {
  placeholderColor?: string;
  enabled?: boolean;
  icon?: string;
  path?: IconProps['svgs'];
  fill?: string;
  width?: number;
  height?: number;
  iconStyle?: StyleProp<ViewStyle>;
  svgType?: IconProps['svgType'];
  svgColors?: IconProps['colors'];
  apply?: string;
  onApply?: (value?: string) => void;
  isLoading?: boolean;
  selectedLanguage?: string | null;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

/** A text field with its icon at one end and, when there is a text to apply, an action at the other. */
export function SearchBox({
  placeholderColor,
  enabled = true,
  icon,
  path,
  fill = '#9b9b9b',
  width = 21,
  height = 25,
  iconStyle,
  svgType,
  svgColors,
  apply,
  onApply,
  isLoading = false,
  selectedLanguage,
  style,
  inputStyle,
  multiline = false,
  ...field
}: SearchBoxProps) {
  const rtl = isRtl(selectedLanguage ?? undefined);
  const { primary } = colors();

  const renderApply = () => {
    if (!apply) return null;
    if (isLoading) return <Spinner color={primary} />;
    if (field.value === '') return null;
    return (
      <TavroText onPress={() => onApply?.(field.value)} style={[styles.apply, { color: primary }]}>
        {apply}
      </TavroText>
    );
  };

  return (
    <CardSection style={[styles.box, style, styles.ends, { flexDirection: rtl ? 'row' : 'row-reverse' }]}>
      <Icon
        name={icon}
        svgs={path}
        colors={svgColors}
        {...{ fill, width, height, svgType }}
        style={[styles.icon, iconStyle]}
      />
      <TextInput
        {...field}
        multiline={multiline}
        placeholderTextColor={placeholderColor}
        editable={enabled}
        autoCorrect={false}
        spellCheck={false}
        style={[styles.field, inputStyle, { textAlign: rtl ? 'right' : 'left' }]}
      />
      {renderApply()}
    </CardSection>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: 'rgba(155,155,155,0.2)', borderRadius: 12, height: 45, alignItems: 'center' },
  ends: { justifyContent: 'space-between' },
  icon: { marginTop: 1, marginHorizontal: 5, justifyContent: 'center', alignItems: 'center' },
  field: { flex: 1, minWidth: 0, marginHorizontal: 10, paddingHorizontal: 5, marginBottom: IS_IOS ? 0 : -4 },
  apply: {
    fontSize: 18,
    letterSpacing: -0.3,
    fontWeight: 'normal',
    fontStyle: 'normal',
    textAlign: 'center',
    marginRight: 5,
    paddingVertical: 8,
  },
});
