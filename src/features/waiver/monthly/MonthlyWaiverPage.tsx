import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useTexts, WideButton } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { wordedDate } from '../../../core/dates';
import { conf } from '../../../core/editions';
import { hairline } from '../../../core/ink';
import { appIcons } from '../../../icons';
import { useAppSelector } from '../../../store';
import { ArrowAndTexts } from './ArrowAndTexts';
import { looks, type Page } from './looks';

interface MonthlyWaiverPageProps {
  page: Page;
  hasPrice?: boolean;
  /** Without one there is nothing to do. */
  button?: string;
  isReady?: boolean;
  onPress?: () => void;
  /** Stands under the button. */
  below?: ReactNode;
}

function StatusAndDate({ page, color }: { page: 'covered' | 'end'; color: string }) {
  const text = useTexts();
  const language = useLanguage();
  const dueDate = useAppSelector(({ MonthlyWaiverReducer }) => MonthlyWaiverReducer.dueDate);
  return (
    <View>
      <TavroText fontWeight="600" style={[styles.status, { color }]}>
        {text(`monthly_waiver_${page}_status`)}
      </TavroText>
      {!!dueDate && (
        <TavroText style={[styles.status, { color }]}>
          {text(`monthly_waiver_${page}_date`) + wordedDate(dueDate, 'MonthDateAndYear', language)}
        </TavroText>
      )}
    </View>
  );
}

function TextWithPrice() {
  const text = useTexts();
  const price = useAppSelector(({ MonthlyWaiverReducer }) => MonthlyWaiverReducer.price?.price);
  return (
    <View style={styles.price}>
      <TavroText style={styles.centered}>{text('monthly_waiver_offer_only')}</TavroText>
      <TavroText fontWeight="bold" style={styles.amount}>
        {price}
      </TavroText>
      <TavroText style={styles.centered}>{text('monthly_waiver_offer_per_month')}</TavroText>
    </View>
  );
}

/** What the three pages about the cover by the month share, in the order of all. */
export function MonthlyWaiverPage({ page, hasPrice, button, isReady = true, onPress, below }: MonthlyWaiverPageProps) {
  const text = useTexts();
  const { scene, scrollsBelow, status } = looks[page];
  const isLow = useWindowDimensions().height < scrollsBelow;
  const isLoading = useAppSelector(({ MonthlyWaiverReducer }) => MonthlyWaiverReducer.isLoading);
  return (
    <SafeAreaView edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        {page !== 'offer' && <StatusAndDate page={page} color={status ?? conf.colors.textColor} />}
        <Image source={scene.source} contentFit="contain" accessibilityLabel="" style={styles.scene} />
        <TavroText accessibilityRole="header" fontWeight="600" style={styles.title}>
          {text(`monthly_waiver_${page}_title`)}
        </TavroText>
        {hasPrice && <TextWithPrice />}
        {isLow && page !== 'covered' && <SvgMarkup xml={appIcons.doubleArrows()} />}
        <View style={styles.about}>
          <View style={styles.line} />
          <TavroText fontWeight="600" style={styles.aboutText}>
            {text(`monthly_waiver_${page}_about`)}
          </TavroText>
          <View style={styles.line} />
        </View>
        <ArrowAndTexts page={page} />
      </ScrollView>
      {button !== undefined && (
        <WideButton
          isOnce
          text={button}
          color={conf.colors.button}
          disabled={!isReady}
          isLoading={isLoading}
          onPress={onPress}
          style={styles.button}
        />
      )}
      {below}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 14, padding: 24, paddingTop: 8 },
  status: { fontSize: 15, textAlign: 'center' },
  scene: { width: '100%', maxWidth: 343, aspectRatio: 343 / 216 },
  title: { fontSize: 20, lineHeight: 27, textAlign: 'center' },
  price: { alignItems: 'center' },
  amount: { fontSize: 34, lineHeight: 44, writingDirection: 'ltr' },
  centered: { fontSize: 15, textAlign: 'center' },
  about: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 10 },
  aboutText: { fontSize: 15, textAlign: 'center', flexShrink: 1 },
  line: { flex: 1, height: 1, backgroundColor: hairline },
  button: { height: 54, width: '88%', alignSelf: 'center', marginVertical: 12 },
});
