import {
  Dimensions,
  StyleSheet,
  Text,
  type TextProps,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewProps,
} from 'react-native';

import type { ToastRequest } from '../../core/messages';
import { Spoken } from '../Spoken';
import { CountdownRing } from './CountdownRing';
import { ToastBackground } from './ToastBackground';

export interface BaseToastProps extends Partial<ToastRequest> {
  isVisible: boolean;
  hide: () => void;
  onPress?: () => void;
  activeOpacity?: number;
  touchableContainerProps?: TouchableOpacityProps;
  contentContainerProps?: ViewProps;
  text1Props?: TextProps;
  text2Props?: TextProps;
}

const DESCRIPTION_LINES = 4;
export const SHORT = 5000;

/** The look of every toast. Its cells keep their order in Hebrew too. */
export function BaseToast({
  type,
  text1,
  text2,
  isRtl,
  text1NumberOfLines = text2 ? 2 : 4,
  duration = SHORT,
  isVisible,
  hide,
  onPress,
  activeOpacity,
  touchableContainerProps,
  contentContainerProps,
  text1Props,
  text2Props,
}: BaseToastProps) {
  if (!text1 && !text2) return null;
  const family = isRtl ? 'Heebo' : 'Poppins';
  const side = isRtl ? styles.right : styles.left;

  return (
    <TouchableOpacity
      accessible={false}
      focusable={false}
      activeOpacity={activeOpacity}
      {...touchableContainerProps}
      onPress={onPress}
      style={styles.touchArea}
    >
      <View {...contentContainerProps} style={styles.content}>
        <ToastBackground type={type} />
        <View style={styles.row}>
          <View style={styles.cell} />
          <View style={styles.texts} role="alert">
            <Spoken text={[text1, text2].filter(Boolean).join('. ')} />
            {text1 ? (
              <Text
                allowFontScaling={false}
                numberOfLines={text1NumberOfLines}
                ellipsizeMode="tail"
                {...text1Props}
                style={[styles.title, side, { fontFamily: `${family}-SemiBold` }]}
              >
                {text1}
              </Text>
            ) : null}
            {text2 ? (
              <Text
                allowFontScaling={false}
                numberOfLines={DESCRIPTION_LINES}
                ellipsizeMode="tail"
                {...text2Props}
                style={[styles.description, side, { fontFamily: `${family}-Regular` }]}
              >
                {text2}
              </Text>
            ) : null}
          </View>
          <View style={[styles.cell, styles.ring]}>
            <CountdownRing duration={duration} isVisible={isVisible} onPress={hide} />
          </View>
        </View>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  touchArea: {
    flexDirection: 'row',
    flexGrow: 1,
    width: Dimensions.get('window').width * 0.9,
    alignSelf: 'center',
    justifyContent: 'center',
  },
  content: { width: '100%', minHeight: 100, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  cell: { width: 68 },
  texts: { flex: 1, gap: 4 },
  ring: { alignItems: 'center' },
  left: { textAlign: 'left' },
  right: { textAlign: 'right', writingDirection: 'rtl' },
  title: { width: '100%', color: '#fff', fontSize: 16, lineHeight: 20, fontWeight: '500' },
  description: { width: '100%', color: '#fff', fontSize: 13, lineHeight: 17, fontWeight: 'normal' },
});
