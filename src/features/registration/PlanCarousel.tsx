import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TavroText, useLanguage, WideButton } from '../../components';
import { conf } from '../../core/editions';
import { hairline, softGround } from '../../core/ink';
import { androidFlexDirection, isRtl } from '../../core/rtl';
import type { PricePlan } from '../../store';

interface PlanCarouselProps {
  plans: PricePlan[];
  /** The text of the button for the plan in the middle, and whether that plan can be chosen. */
  button: (plan: PricePlan) => { text: string; disabled?: boolean };
  isLoading: boolean;
  onSubmit: (plan: PricePlan) => void;
}

/** The width of a card, as a share of the window's. The cards beside it stay partly in view. */
const CARD = 0.76;
const SHAPE = 280 / 360;

/** The plan's picture tells all about it. Until it has come, and when it gets lost, the plan's name is shown. */
function PlanPicture({ plan: { name, pricePlanImage } }: { plan: PricePlan }) {
  const [isThere, setThere] = useState(false);
  return (
    <View style={[styles.picture, !isThere && styles.awaited]}>
      {!isThere && (
        <TavroText fontWeight={500} style={styles.name}>
          {name}
        </TavroText>
      )}
      <Image
        source={pricePlanImage}
        accessibilityLabel=""
        contentFit="contain"
        onLoad={() => setThere(true)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/** Price plans to leaf through, each with a picture. The button takes the plan in the middle. */
export function PlanCarousel({ plans, button, isLoading, onSubmit }: PlanCarouselProps) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const language = useLanguage();
  const list = useRef<FlatList<PricePlan>>(null);
  const [reached, setReached] = useState(0);
  const current = Math.min(reached, plans.length - 1);
  const card = Math.round(width * CARD);
  const { text, disabled } = button(plans[current]);

  return (
    <View style={[styles.page, { paddingBottom: bottom + 16 }]}>
      <FlatList
        ref={list}
        horizontal
        inverted={isRtl(language)}
        data={plans}
        extraData={current}
        keyExtractor={({ id }) => String(id)}
        showsHorizontalScrollIndicator={false}
        snapToInterval={card}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setReached(Math.max(0, Math.round(nativeEvent.contentOffset.x / card)))}
        getItemLayout={(_, index) => ({ length: card, offset: card * index, index })}
        contentContainerStyle={[styles.row, { paddingHorizontal: (width - card) / 2 }]}
        renderItem={({ item, index }) => (
          <TouchableOpacity
            accessibilityRole="radio"
            accessibilityLabel={item.name}
            aria-checked={index === current}
            activeOpacity={0.8}
            onPress={() => list.current?.scrollToOffset({ offset: index * card, animated: true })}
            style={[styles.place, { width: card }, index !== current && styles.beside]}
          >
            <PlanPicture plan={item} />
          </TouchableOpacity>
        )}
      />
      <WideButton
        isOnce
        text={text}
        color={conf.colors.button}
        disabled={disabled}
        isLoading={isLoading}
        onPress={() => onSubmit(plans[current])}
        style={styles.button}
      />
      <View aria-hidden style={[styles.dots, { flexDirection: androidFlexDirection(language) }]}>
        {plans.map(({ id }, index) => (
          <View
            key={id}
            style={[styles.dot, index === current && [styles.active, { backgroundColor: conf.colors.textColor }]]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { alignItems: 'center' },
  place: { paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
  beside: { opacity: 0.5, transform: [{ scale: 0.9 }] },
  picture: { width: '100%', maxHeight: '100%', aspectRatio: SHAPE },
  awaited: { justifyContent: 'center', borderRadius: 24, backgroundColor: softGround },
  name: { fontSize: 20, textAlign: 'center' },
  button: { height: 54, width: 'auto', marginHorizontal: 24, marginVertical: 16 },
  dots: { alignSelf: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: hairline },
  active: { width: 22 },
});
