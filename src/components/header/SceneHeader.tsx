import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { conf } from '../../core/editions';
import { onPrimary, quietOnPrimary } from '../../core/ink';
import { legacyIcons } from '../../icons';
import { goBackMenu } from '../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../store';
import { SvgMarkup } from '../icon/SvgMarkup';
import { TavroText } from '../TavroText';
import { useLabels } from '../text/labels';
import { useLanguage } from '../text/useLanguage';
import { useTexts } from '../text/useTexts';
import { getFontFamily, setTitleFontFamily } from './headerFonts';
import { HeaderIcon } from './HeaderIcon';

export interface RightSideHeader {
  text?: string;
  color?: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

export interface SceneHeaderProps {
  /** A translation key, or a plain text. */
  title?: string;
  subtitle?: string;
  onPress?: () => void;
  rightSideHeader?: RightSideHeader;
  svgName?: string;
  titleStyle?: StyleProp<TextStyle>;
  backIconStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  enableBackButton?: boolean;
  disaplyBackButton?: boolean;
  /** Hides the arrow from a customer who must verify a phone number first. */
  shouldForceMethod?: boolean;
  rightSideIconStyle?: StyleProp<ViewStyle>;
  renderRightSideButton?: boolean;
}

/** The bar on top of a screen. Its arrow points left in every language. */
export function SceneHeader({
  title = '',
  subtitle = '',
  onPress,
  rightSideHeader,
  svgName,
  titleStyle,
  backIconStyle,
  iconColor = onPrimary,
  containerStyle,
  enableBackButton = true,
  disaplyBackButton = true,
  shouldForceMethod = false,
  rightSideIconStyle,
  renderRightSideButton = true,
}: SceneHeaderProps) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const text = useTexts();
  const label = useLabels();
  const isPhoneForced = useAppSelector((state) => Boolean(state.db.user?.userPhoneIsVerifiedObj?.force));
  const forced = shouldForceMethod && isPhoneForced;
  const family = getFontFamily(language);

  return (
    <View style={styles.ground} pointerEvents={enableBackButton ? 'auto' : 'none'}>
      <View style={[styles.bar, { backgroundColor: conf.colors.primary }, containerStyle]}>
        {!forced && disaplyBackButton && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={label('back')}
            accessible={enableBackButton}
            disabled={!enableBackButton}
            hitSlop={{ left: 20 }}
            onPress={() => (onPress ? onPress() : dispatch(goBackMenu()))}
            style={[styles.action, backIconStyle ?? styles.back]}
          >
            <View style={styles.arrow}>
              <SvgMarkup xml={legacyIcons.arrowLeft(iconColor)} />
            </View>
          </TouchableOpacity>
        )}
        {!disaplyBackButton && renderRightSideButton && <View style={styles.placeholder} />}
        <View style={styles.content}>
          {title ? (
            <TavroText
              accessibilityRole="header"
              numberOfLines={subtitle ? 1 : 2}
              style={[titleStyle ?? styles.title, { fontFamily: setTitleFontFamily(language), fontSize: 16 }]}
            >
              {text(title, title)}
            </TavroText>
          ) : null}
          {subtitle ? (
            <TavroText numberOfLines={1} style={[styles.subtitle, { fontFamily: family }]}>
              {subtitle}
            </TavroText>
          ) : null}
        </View>
        {renderRightSideButton && !forced && !rightSideHeader && <View style={styles.placeholder} />}
        {renderRightSideButton && !forced && rightSideHeader && (
          <RightButton {...rightSideHeader} text={text(rightSideHeader.text ?? '')} family={family} />
        )}
        {svgName && rightSideHeader ? (
          <HeaderIcon name={svgName} onPress={rightSideHeader.onPress} style={rightSideIconStyle} />
        ) : null}
      </View>
    </View>
  );
}

/** A button without a text can still be pressed, but a screen reader has nothing to say about it. */
const RightButton = ({ text, color, style, family, onPress }: RightSideHeader & { family: string }) => (
  <TouchableOpacity
    accessible={Boolean(text)}
    focusable={Boolean(text)}
    accessibilityRole={text ? 'button' : undefined}
    hitSlop={14}
    onPress={onPress}
    style={styles.right}
  >
    <TavroText style={[styles.rightText, { color: color || onPrimary, fontFamily: family }, style]}>{text}</TavroText>
  </TouchableOpacity>
);

/** The height of the title's first line, beside which the arrow stands. */
const TITLE_LINE = 26;
/** Room above and below the arrow, so that a thumb hits it. */
const ROOM = 9;

const styles = StyleSheet.create({
  ground: { backgroundColor: 'white' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 110,
    paddingTop: 50,
    paddingHorizontal: 30,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
  },
  action: { paddingVertical: ROOM, marginVertical: -ROOM },
  arrow: { height: TITLE_LINE, justifyContent: 'center' },
  back: { flex: 0.2, marginStart: -1 },
  content: { flex: 1 },
  title: { textAlign: 'center', fontStyle: 'normal', lineHeight: TITLE_LINE, letterSpacing: 0, color: onPrimary },
  subtitle: { fontSize: 13, color: quietOnPrimary, textAlign: 'center' },
  placeholder: { flex: 0.2 },
  right: { minWidth: 24, marginHorizontal: 6, paddingVertical: ROOM, marginVertical: -ROOM },
  rightText: { fontSize: 15, textAlign: 'center', letterSpacing: 0, fontWeight: 'normal' },
});
