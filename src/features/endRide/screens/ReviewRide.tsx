import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import {
  BigTextInput,
  Loader,
  Rating,
  SvgMarkup,
  TavroHeader,
  TavroText,
  useLanguage,
  useTexts,
} from '../../../components';
import { Button } from '../../../components/Button';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { conf, isIsland } from '../../../core/editions';
import { hairline } from '../../../core/ink';
import { colorsV2 } from '../../../core/palette';
import { isRtl } from '../../../core/rtl';
import { checklistIcons } from '../../../icons';
import { reset } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { initReviewRideState, reviewRideContentChanged, reviewRideRateChanged, submitReviewForRide } from '../review';

const [HAND, CUFF] = isIsland ? ['#382890', '#EE2664'] : ['#363636', '#FF4B4B'];

interface ReviewedRide {
  reservationId: number;
  projectId: number;
}

function Review({ reservationId, projectId }: ReviewedRide) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isRightToLeft = isRtl(useLanguage());
  const { rate, content, isLoading } = useAppSelector((state) => state.reviewRide);

  useEffect(() => {
    dispatch(initReviewRideState());
  }, [dispatch]);

  return (
    <SafeAreaView>
      <TavroHeader
        iconLeft="popUpX"
        iconWidth={20}
        iconHeight={20}
        onIconLeftPress={() => reset()}
        style={styles.header}
      />
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <SvgMarkup xml={checklistIcons.likeIconXml(HAND, CUFF)} />
        <TavroText fontWeight="bold" accessibilityRole="header" style={styles.title}>
          {text('review_ride_title')}
        </TavroText>
        <TavroText numberOfLines={2} style={styles.description}>
          {text('review_ride_description')}
        </TavroText>
        <Rating rating={0} onRatingChange={(stars) => dispatch(reviewRideRateChanged(stars))} />
        <BigTextInput
          value={content}
          placeholderTxt={text('review_ride_description_placeholder')}
          isRTL={isRightToLeft}
          onChangeText={(comment: string) => dispatch(reviewRideContentChanged(comment))}
          style={styles.comment}
        />
      </KeyboardAwareScrollView>
      <View style={styles.buttons}>
        <Button onPress={() => reset()} buttonStyle={styles.button} textStyle={styles.close}>
          {text('review_ride_close')}
        </Button>
        <View style={styles.line} />
        <Button
          disabled={rate < 1}
          onPress={() => dispatch(submitReviewForRide(reservationId, projectId, rate, content))}
          buttonStyle={styles.button}
          textStyle={[styles.submit, { color: colorsV2().text }]}
        >
          {text('review_ride_submit')}
        </Button>
      </View>
      <Loader visible={isLoading} />
    </SafeAreaView>
  );
}

/** Asks for stars and a few words about a past ride. A link opens it for the last one. */
export default function ReviewRide({ params }: { params?: Partial<ReviewedRide> }) {
  const last = useAppSelector(({ drivingReducerV2 }) => drivingReducerV2.lastReservationInfo);
  const { reservationId, projectId } = params?.reservationId ? params : (last ?? {});
  const isKnown = !!reservationId && !!projectId;
  useEffect(() => {
    if (!isKnown) reset();
  }, [isKnown]);
  return isKnown && <Review reservationId={reservationId} projectId={projectId} />;
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 20 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  title: { fontSize: 22, lineHeight: 30, textAlign: 'center', color: conf.colors.textColor },
  description: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: 'black' },
  comment: { alignSelf: 'stretch', height: 100 },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: hairline },
  button: { flex: 1, height: 54, alignItems: 'center', justifyContent: 'center' },
  line: { width: 1, backgroundColor: hairline },
  close: { fontSize: 16, color: 'black' },
  submit: { fontSize: 16 },
});
