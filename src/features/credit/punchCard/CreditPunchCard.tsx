import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { TavroText, useLanguage, useSide, useTexts, WebLink } from '../../../components';
import { lettersOn } from '../../../core/ink';
import { useAppSelector } from '../../../store';
import { CreditPunchCardCircles } from './CreditPunchCardCircles';
import { CreditPunchCardFrame } from './CreditPunchCardFrame';
import { bandColors } from './looks';

const none = {};

/** Counts the rides that lead to a free one. */
export function CreditPunchCard() {
  const text = useTexts();
  const side = useSide();
  const language = useLanguage() ?? 'en';
  const card = useAppSelector(({ creditReducer }) => creditReducer.punchCardDetails);
  const pages: Record<string, string> = useAppSelector(({ admin }) => admin.settings?.howItWorksPunchCard ?? none);
  const max = Number(card?.punchCardMaxValue) || 0;
  const counter = max > 0 ? Number(card?.punchCardCounter) || 0 : 0;
  const isFreeRide = counter === max - 1;

  return (
    <View style={[styles.card, !isFreeRide && styles.bordered]}>
      <CreditPunchCardFrame isFreeRide={isFreeRide}>
        <TavroText fontWeight="600" style={[styles.title, side]}>
          {text('punch_card_title')}
        </TavroText>
        <TavroText numberOfLines={2} style={[styles.text, side]}>
          {text('punch_card_subtitle')}
        </TavroText>
        <View>
          <CreditPunchCardCircles num={counter} />
          {isFreeRide && (
            <LinearGradient colors={bandColors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.band}>
              <TavroText fontWeight="600" numberOfLines={2} style={[styles.free, { color: lettersOn(bandColors[0]) }]}>
                {text('credit_next_ride_free_v2', 'GET 100 NIS FOR YOUR NEXT RIDE')}
              </TavroText>
            </LinearGradient>
          )}
        </View>
        <WebLink
          text={text('punch_card_how')}
          link={pages[language]}
          title={text('punch_card_how_it_works_titel', 'How it works')}
          style={styles.link}
        />
      </CreditPunchCardFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16 },
  bordered: { borderWidth: 1, borderColor: '#338bf1' },
  title: { fontSize: 17 },
  text: { fontSize: 14 },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    minHeight: '50%',
    borderRadius: 8,
    paddingHorizontal: 12,
    justifyContent: 'center',
  },
  free: { fontSize: 13, textAlign: 'center' },
  link: { paddingVertical: 4 },
});
