import type { Ref } from 'react';
import {
  type StyleProp,
  TextInput as PlatformInput,
  type TextInputProps as PlatformProps,
  type TextStyle,
} from 'react-native';

import { conf } from '../../core/editions';
import { ink } from '../../core/ink';
import { isRtl } from '../../core/rtl';
import { fontFamily } from '../text/fontFamily';
import { useLanguage } from '../text/useLanguage';

export interface TextInputProps extends PlatformProps {
  /** Receives the field, for example to move the cursor into it. */
  getRef?: (field: PlatformInput | null) => void;
  styles?: StyleProp<TextStyle>;
}

const ignore = () => undefined;
const PLACEHOLDER = ink.quiet;
/** The largest letters that fit into the fields, as a multiple of their usual size. */
const LARGEST = 1.5;
/** Unseen characters that phones put around a number copied from their contacts. No rule for numbers allows them. */
const DIRECTION_MARKS = /[\u200E\u200F\u202A-\u202E\u2066-\u2069]/g;
/** The outline of a focused field. Without this it is black in browsers. */
const focus = { outlineColor: conf.colors.primary };

/** A text field in the language's font. Its placeholder names it where nothing else does. */
export function TextInput({ getRef = ignore, styles, style, onChangeText, ...rest }: TextInputProps) {
  const language = useLanguage();
  // A typed text shows its own direction, a placeholder doesn't.
  const writingDirection = isRtl(language) && rest.value === '' ? 'rtl' : undefined;
  return (
    <PlatformInput
      accessibilityLabel={rest.placeholder}
      maxFontSizeMultiplier={LARGEST}
      {...rest}
      onChangeText={onChangeText && ((text) => onChangeText(text.replace(DIRECTION_MARKS, '')))}
      placeholderTextColor={rest.placeholderTextColor ?? PLACEHOLDER}
      ref={getRef as Ref<PlatformInput>}
      style={[{ fontFamily: fontFamily(language), writingDirection }, focus, styles, style]}
    />
  );
}
