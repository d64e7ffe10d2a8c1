import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { SvgMarkup, TavroText, useLanguage, useSide } from '../../components';
import { conf, isCity } from '../../core/editions';
import { colorsV2 } from '../../core/palette';
import { androidFlexDirection, isRtl } from '../../core/rtl';
import { ANIMATION_DURATION_TOGGLE } from '../../core/sizes';
import { legacyIcons } from '../../icons';
import { Actions } from '../../navigation/service';

interface ConsentProps {
  text: string;
  /** A link after the text. */
  link?: { text: string; address?: string; title?: string };
  /** The text after the link. */
  after?: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  disabled?: boolean;
  /** Draws a box to tick instead of a switch. */
  isBox?: boolean;
}

const OFF = isCity ? '#d8d8d8' : 'rgba(31, 31, 104, 0.4)';
const TRAVEL = 18;

function Switch({ isOn, isMirrored }: { isOn: boolean; isMirrored: boolean }) {
  const timing = { duration: ANIMATION_DURATION_TOGGLE };
  const place = isOn === isMirrored ? 0 : TRAVEL;
  const track = useAnimatedStyle(() => ({ backgroundColor: withTiming(isOn ? conf.colors.primary : OFF, timing) }));
  const knob = useAnimatedStyle(() => ({ transform: [{ translateX: withTiming(place, timing) }] }));
  return (
    <Animated.View style={[styles.track, track]}>
      <Animated.View style={[styles.knob, knob]} />
    </Animated.View>
  );
}

/** Asks the customer to agree to something, with a link to read it. */
export function Consent({ text, link, after, isOn, onChange, disabled, isBox = false }: ConsentProps) {
  const language = useLanguage();
  const side = useSide();
  const flip = () => {
    Keyboard.dismiss();
    onChange(!isOn);
  };
  const read = () =>
    Actions.webViewPage({ link: link?.address, title: link?.title ?? link?.text, onBackPressed: Actions.pop });

  return (
    <View style={[styles.row, { flexDirection: androidFlexDirection(language) }]}>
      <Pressable
        accessibilityRole={isBox ? 'checkbox' : 'switch'}
        accessibilityLabel={[text, link?.text, after].filter(Boolean).join(' ')}
        aria-checked={isOn}
        disabled={disabled}
        onPress={flip}
        style={[styles.touchable, isBox && [styles.box, { alignItems: isRtl(language) ? 'flex-end' : 'flex-start' }]]}
      >
        {isBox ? (
          <SvgMarkup xml={isOn ? legacyIcons.checkbox() : legacyIcons.uncheckbox()} />
        ) : (
          <Switch isOn={isOn} isMirrored={isRtl(language)} />
        )}
      </Pressable>
      <TavroText accessibilityRole="text" onPress={disabled ? undefined : flip} style={[styles.text, side]}>
        {text}
        {link && (
          <>
            {' '}
            <TavroText
              accessibilityRole="link"
              fontWeight={isCity ? 700 : undefined}
              onPress={read}
              style={[
                styles.text,
                isCity ? { color: conf.colors.textColor } : [styles.link, { color: colorsV2().link }],
              ]}
            >
              {link.text}
            </TavroText>
          </>
        )}
        {after && ` ${after}`}
      </TavroText>
    </View>
  );
}

const KNOB = 22;
const PADDING = 3;

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 12 },
  touchable: { minWidth: 46, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  /** Puts the box in line with the fields above it. */
  box: { minWidth: 32 },
  track: { width: KNOB + TRAVEL + 2 * PADDING, padding: PADDING, borderRadius: KNOB },
  knob: { width: KNOB, height: KNOB, borderRadius: KNOB / 2, backgroundColor: '#ffffff' },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, letterSpacing: 0 },
  link: { textDecorationLine: 'underline' },
});
