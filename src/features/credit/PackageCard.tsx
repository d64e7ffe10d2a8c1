import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useSide, useTexts } from '../../components';
import { androidFlexDirection, isRtl } from '../../core/rtl';
import { generalIcons } from '../../icons';
import { Actions } from '../../navigation/service';
import { packagesCard } from './pictures';

/** Leads to packages of credit, which cost less than they are worth. */
export function PackageCard() {
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  const rtl = isRtl(language);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => Actions.packages()} style={styles.card}>
      <Image
        source={packagesCard.source}
        contentFit="fill"
        accessibilityLabel=""
        style={[styles.picture, rtl && styles.mirrored]}
      />
      <View style={[styles.texts, { alignSelf: rtl ? 'flex-end' : 'flex-start' }]}>
        <TavroText fontWeight="600" style={[styles.title, side]}>
          {text('packages_credits_card_title1')}
        </TavroText>
        <TavroText fontWeight="600" style={[styles.title, side]}>
          {text('packages_credits_card_title2')}
        </TavroText>
        <View style={[styles.row, { flexDirection: androidFlexDirection(language) }]}>
          <TavroText style={styles.subtitle}>{text('packages_credits_card_subtitle')}</TavroText>
          <SvgMarkup xml={rtl ? generalIcons.leftArrow() : generalIcons.rightArrow()} />
        </View>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { aspectRatio: 335 / 132, justifyContent: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
  texts: { width: '62%', paddingHorizontal: 14, gap: 2 },
  title: { fontSize: 17, color: '#1f1f68' },
  row: { alignItems: 'center', gap: 10, marginTop: 8 },
  subtitle: { fontSize: 14, color: '#1f1f68' },
});
