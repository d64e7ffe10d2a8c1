import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useSide, WideButton } from '../../components';
import { SafeAreaView } from '../../components/layout/SafeAreaView';
import { conf } from '../../core/editions';
import { androidFlexDirection } from '../../core/rtl';

/** A part of the page. Pictures are SVG texts, and `<b>` marks bold words in a text. */
export type Piece = { title: string } | { picture: string } | { text: string; icon?: string } | { element: ReactNode };

interface AnnouncementProps {
  /** The content, from the top down. */
  pieces: Piece[];
  /** The text of the button. Without it the page leads nowhere. */
  button?: string;
  /** Whether the button has to wait for something on the page. */
  disabled?: boolean;
  isLoading?: boolean;
  onPress?: () => void;
  /** Stands above the content, where the route table can't give the header. */
  header?: ReactNode;
  /** Stands below the button. */
  below?: ReactNode;
}

/** In lower windows the parts stand closer together. */
const LOW = 600;

function PieceOfPage({ piece }: { piece: Piece }) {
  const side = useSide();
  const flexDirection = androidFlexDirection(useLanguage());
  if ('element' in piece) return piece.element;
  if ('picture' in piece) return <SvgMarkup xml={piece.picture} style={styles.picture} />;
  if ('title' in piece) {
    return (
      <TavroText fontWeight={500} accessibilityRole="header" style={styles.title}>
        {piece.title}
      </TavroText>
    );
  }
  if (!piece.icon) return <TavroText style={[styles.text, styles.middle]}>{piece.text}</TavroText>;
  return (
    <View style={[styles.row, { flexDirection }]}>
      <SvgMarkup xml={piece.icon} />
      <TavroText style={[styles.text, styles.beside, side]}>{piece.text}</TavroText>
    </View>
  );
}

/** A page that tells something with pictures and texts, and asks for nothing. Its one button leads on. */
export function Announcement({ pieces, button, disabled, isLoading, onPress, header, below }: AnnouncementProps) {
  const isLow = useWindowDimensions().height < LOW;
  return (
    <SafeAreaView edges={['bottom']}>
      {header}
      <ScrollView tabIndex={0} contentContainerStyle={[styles.content, isLow && styles.close]}>
        {pieces.map((piece, index) => (
          <PieceOfPage key={index} piece={piece} />
        ))}
      </ScrollView>
      {button !== undefined && (
        <WideButton
          isOnce
          text={button}
          color={conf.colors.button}
          disabled={disabled}
          isLoading={isLoading}
          onPress={() => onPress?.()}
          style={styles.button}
        />
      )}
      {below}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 24, paddingVertical: 8 },
  close: { gap: 6, paddingVertical: 0 },
  picture: { alignSelf: 'center', maxWidth: '100%' },
  title: { fontSize: 24, lineHeight: 32, textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 23, letterSpacing: 0 },
  middle: { textAlign: 'center' },
  row: { alignItems: 'center', gap: 18 },
  beside: { flex: 1 },
  button: { height: 54, width: 'auto', marginHorizontal: 24, marginVertical: 16 },
});
