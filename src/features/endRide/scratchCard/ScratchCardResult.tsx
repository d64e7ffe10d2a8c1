import { Dimensions, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { SvgMarkup, TavroButton, TavroText, useTexts } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { conf } from '../../../core/editions';
import { wp } from '../../../core/sizes';
import { legacyIcons } from '../../../icons';
import { Actions, navigate } from '../../../navigation/service';
import { buildings, confetti, gift } from '../pictures/scenes';

const { height } = Dimensions.get('window');
const isLow = height < 820;
/** Lower windows only have room for the text. */
const hasStreet = height >= 680;

interface ScratchCardResultProps {
  reservationObject?: { reservationId?: number; projectId?: number };
  status?: 'won' | 'lost';
  /** The prize as a text. */
  value?: string | null;
}

/** Tells what was on the card, with two buttons that lead on. */
export function ScratchCardResult({ reservationObject = {}, status = 'lost', value }: ScratchCardResultProps) {
  const text = useTexts();
  const own = (end: string, fallback: string) => text(`scratch_card_result_${end}`, fallback);
  const { reservationId, projectId } = reservationObject;
  return (
    <SafeAreaView style={styles.page}>
      {status === 'won' ? (
        <View style={styles.middle}>
          <SvgXml xml={confetti} width={wp(100)} height={229} style={styles.confetti} />
          <TavroText fontWeight="bold" style={styles.title}>
            {own('title', 'You won!')}
          </TavroText>
          <TavroText style={styles.subtitle}>{own('subtitle', 'You got a gift')}</TavroText>
          <SvgMarkup xml={legacyIcons.pinkLine()} />
          <View style={styles.prize}>
            <TavroText fontWeight="bold" style={styles.line}>
              {own('description', 'You won')}
            </TavroText>
            <TavroText fontWeight="bold" style={styles.line}>
              {value || '20$'}
            </TavroText>
            <TavroText fontWeight="bold" style={styles.line}>
              {own('subdescription', 'Credit for you next ride')}
            </TavroText>
          </View>
          <TavroText style={styles.small}>
            {own('disclaimer', 'The moneye is waiting for you in the credit screen')}
          </TavroText>
          {hasStreet && (
            <View style={styles.street}>
              <SvgXml xml={buildings} />
              <SvgXml xml={gift} style={[styles.gift, { bottom: isLow ? -30 : -50 }]} />
            </View>
          )}
        </View>
      ) : (
        <View style={[styles.middle, styles.lost]}>
          <SvgXml xml={buildings} />
          <TavroText style={[styles.subtitle, styles.apart]}>{own('subtitle_lost', 'Lost this time...')}</TavroText>
          <TavroText fontWeight="bold" style={styles.line}>
            {own('title_lost', 'Maybe next time!')}
          </TavroText>
        </View>
      )}
      <TavroButton buttonText={own('button', 'Plan your next trip')} handleSubmitPress={() => navigate('planMyTrip')} />
      <TavroText
        onPress={() => Actions.rateTheTrip({ reservationId, projectId })}
        style={[styles.later, { color: conf.colors.link ?? conf.colors.textColor }]}
      >
        {own('not_now', 'Not now')}
      </TavroText>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  middle: { flex: 1, alignItems: 'center', paddingTop: 50 },
  lost: { paddingTop: 100 },
  confetti: { position: 'absolute', top: 50 },
  title: { marginTop: 40, fontSize: 34, lineHeight: 48, textAlign: 'center' },
  subtitle: { marginBottom: 8, fontSize: 18, lineHeight: 28, textAlign: 'center' },
  apart: { marginTop: 40 },
  prize: { marginTop: 24 },
  line: { fontSize: 24, lineHeight: 34, textAlign: 'center' },
  small: { marginTop: 8, fontSize: 12, lineHeight: 18, textAlign: 'center', paddingHorizontal: 40 },
  street: { marginTop: 'auto', marginBottom: 60, alignItems: 'center' },
  gift: { position: 'absolute' },
  later: { padding: 10, marginBottom: 20, fontSize: 16, textDecorationLine: 'underline' },
});
