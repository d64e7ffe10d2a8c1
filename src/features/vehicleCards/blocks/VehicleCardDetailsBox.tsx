import { LinearGradient } from 'expo-linear-gradient';
import { useState, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { androidFlexDirection } from '../../../core/rtl';
import { hp } from '../../../core/sizes';
import { PROJECT_TYPE_A2A } from '../../../data';
import { useAppSelector, type VehicleDetails } from '../../../store';

const TALL_WINDOW = 750;
const SCROLL_EVENTS = 400;
const NEARLY_DONE = 10;

interface DetailRowProps {
  leftText?: string;
  rightText?: string;
  selectedLanguage?: string;
}

export function DetailRow({ leftText, rightText, selectedLanguage }: DetailRowProps) {
  if (!leftText || !rightText) return null;
  return (
    <View style={[styles.row, { flexDirection: androidFlexDirection(selectedLanguage) }]}>
      <TavroText>{leftText}</TavroText>
      <TavroText fontWeight="600" style={styles.price}>
        {rightText}
      </TavroText>
    </View>
  );
}

/** One row for each price of this kind of ride. */
export function renderItemPrice(prices: VehicleDetails['pricingDetails'], tavroType?: number, language?: string) {
  const rates = (tavroType ?? PROJECT_TYPE_A2A) === PROJECT_TYPE_A2A ? prices?.a2ARates : prices?.a2BRates;
  return (
    rates &&
    Object.entries(rates).map(([key, { item1, item2 }]) => (
      <DetailRow key={key} leftText={item1} rightText={item2} selectedLanguage={language} />
    ))
  );
}

interface VehicleCardDetailsBoxProps {
  item?: VehicleDetails;
  scrollEnabled?: boolean;
  /** Stands below the rows. */
  children?: ReactNode;
}

const isAtEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - NEARLY_DONE;

/** All prices of a vehicle. On a low window a fade tells that there is more below. */
export function VehicleCardDetailsBox({ item, scrollEnabled = true, children }: VehicleCardDetailsBoxProps) {
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  const { height } = useWindowDimensions();
  const tall = useAppSelector(({ admin }) => admin.settings?.scrollAssetCardDetails ?? TALL_WINDOW);
  const [isEndReached, setEndReached] = useState(false);
  const isTall = height >= tall;
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setEndReached(isAtEnd(nativeEvent));
  return (
    <View style={styles.box}>
      <TavroText fontWeight="600" style={[styles.title, side]}>
        {text('vehicle_card_fee_box_details_pricing')}
      </TavroText>
      <View style={styles.box}>
        <ScrollView
          bounces
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          scrollEnabled={scrollEnabled}
          scrollEventThrottle={SCROLL_EVENTS}
          onScroll={isTall ? undefined : follow}
          contentContainerStyle={styles.content}
        >
          {renderItemPrice(item?.pricingDetails, item?.tavroType, language)}
          {isTall && item && children}
        </ScrollView>
        {!isTall && !isEndReached && (
          <LinearGradient colors={['#ffffff00', '#ffffff']} style={styles.fade} pointerEvents="none" />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  title: { fontSize: 14, marginBottom: 6, textAlign: 'left' },
  content: { paddingBottom: hp(20.2) },
  row: { height: 30, alignItems: 'center', justifyContent: 'space-between' },
  price: { textAlign: 'right' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 60 },
});
