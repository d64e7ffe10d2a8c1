import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { IconButton, TavroButton, TavroText, useTexts } from '../../../components';
import { hp } from '../../../core/sizes';
import { mark } from '../../../icons';
import { disc, put } from '../../../icons/draw';
import { cross } from '../../../icons/shapes/signs';
import { Actions, reset } from '../../../navigation/service';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { getPriceCard } from '../priceCard';
import { CardDrawing } from '../scratchCard/CardDrawing';
import { ScratchCardResult } from '../scratchCard/ScratchCardResult';
import { usePhases } from '../scratchCard/usePhases';

const closeIcon = mark('48 48', disc(24, 24, 24, 'white') + put(cross, '#1F1F68', { box: '17 17 14 14' }))();

const GREY = '#CDCDCD';
const WHITE = '#FFFFFF';

interface CardParams {
  reservationId: number;
  projectId: number;
}

function Card({ reservationId, projectId }: CardParams) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const told = useAppSelector((state) => state.reviewRide);
  const [held, hold] = useState(told);
  const { isPrizeWon, priceResult } = held;
  const { frame, canOpen, isRevealing, isOver, answered, open } = usePhases();
  const ride = { reservationId, projectId };

  useEffect(() => {
    let isHere = true;
    dispatch(getPriceCard(reservationId, projectId)).then((isTold) => {
      if (!isHere) return;
      if (isTold) {
        hold(getState().reviewRide);
        answered();
      }
      // The card of this ride can't be opened any more.
      else Actions.rateTheTrip({ reservationId, projectId });
    });
    return () => {
      isHere = false;
    };
  }, [reservationId, projectId, answered, dispatch]);

  const ground = isRevealing ? WHITE : GREY;
  const panel = useAnimatedStyle(() => ({ backgroundColor: withTiming(ground, { duration: 480 }) }));

  if (isOver) {
    return (
      <Animated.View entering={FadeIn.duration(500)} style={styles.page}>
        <ScratchCardResult reservationObject={ride} status={isPrizeWon === true ? 'won' : 'lost'} value={priceResult} />
      </Animated.View>
    );
  }
  return (
    <>
      <Animated.View style={[styles.panel, panel]} />
      <CardDrawing frame={frame} />
      <Pressable accessible={false} disabled={!canOpen} onPress={open} style={StyleSheet.absoluteFill} />
      <View pointerEvents="none" style={styles.texts}>
        <TavroText style={styles.title}>
          {text('scratch_card_title', 'מתכוננים לנסיעה הבאה שלך עוד כמה שניות תגלה')}
        </TavroText>
        <TavroText fontWeight="bold" style={styles.subtitle}>
          {text('scratch_card_subtitle', 'יכול להיות שיש לך קרדיט מתנה')}
        </TavroText>
      </View>
      <IconButton name="close" xml={closeIcon} onPress={() => Actions.rateTheTrip(ride)} style={styles.close} />
      <View style={styles.button}>
        <TavroButton
          buttonText={text('scratch_card_button', 'Open')}
          disabledCondition={!canOpen}
          handleSubmitPress={open}
        />
      </View>
    </>
  );
}

/** A card to scratch, which may hold a prize. Some rides end with one. */
export default function ScratchCard({ params }: { params?: Partial<CardParams> }) {
  const { reservationId, projectId } = params ?? {};
  const isKnown = !!reservationId && !!projectId;
  useEffect(() => {
    // A link opened this page, and there is no card.
    if (!isKnown) reset();
  }, [isKnown]);
  return isKnown && <Card reservationId={reservationId} projectId={projectId} />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  panel: { position: 'absolute', left: 0, right: 0, top: '50%', bottom: 0 },
  texts: { paddingTop: Math.min(120, hp(17.3)), paddingHorizontal: 40 },
  title: { fontSize: 18, lineHeight: 26, textAlign: 'center' },
  subtitle: { fontSize: 20, lineHeight: 28, textAlign: 'center' },
  close: { position: 'absolute', top: Math.min(60, hp(7)), right: 20 },
  button: { position: 'absolute', left: 0, right: 0, bottom: 40 },
});
