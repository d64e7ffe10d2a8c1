import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { colors } from '../../core/palette';
import { textAlignBasic } from '../../core/rtl';
import { tripIcons } from '../../icons';
import { Icon } from '../icon/Icon';
import { TavroText } from '../TavroText';

export interface BannerTimeProps {
  content?: string;
  color?: StyleProp<TextStyle>;
  selectedLanguage?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A strip with a clock and a text; the timed banners put their time at its end. */
export const BannerTime = ({ content, color, selectedLanguage, style, children }: BannerTimeProps) => {
  const { primary } = colors();
  const textAlign = textAlignBasic(selectedLanguage);
  return (
    <View style={[styles.box, style]}>
      <Icon name="clock" svgs={tripIcons} fill={primary} width={21} height={21} style={styles.clock} />
      <TavroText style={[styles.text, { color: primary }, color, textAlign && { textAlign }]}>{content}</TavroText>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    borderRadius: 10,
    backgroundColor: '#ffffff',
    boxShadow: '0 2px 4px rgba(0,0,0,0.15)',
    paddingHorizontal: 10,
    marginHorizontal: 20,
  },
  clock: { flex: 1, minWidth: 21 },
  text: { flex: 10, fontSize: 13, fontWeight: 'normal', letterSpacing: -0.19, textAlignVertical: 'center', padding: 5 },
});

/** The timed banners' digits. */
export const countdownText: TextStyle = { letterSpacing: -0.2, textAlign: 'center' };
