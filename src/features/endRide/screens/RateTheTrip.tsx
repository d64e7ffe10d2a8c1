import { useEffect } from 'react';
import { Keyboard, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { SvgXml } from 'react-native-svg';

import {
  BigTextInput,
  SvgMarkup,
  TavroText,
  useKeyboardHidden,
  useLanguage,
  useSide,
  useTexts,
  WideButton,
} from '../../../components';
import { Logo } from '../../../components/header/Logo';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { conf } from '../../../core/editions';
import { hairline, softGround } from '../../../core/ink';
import { androidFlexDirection, isRtl } from '../../../core/rtl';
import { hp, wp } from '../../../core/sizes';
import { getTavroState } from '../../../data';
import { reset } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { faces } from '../pictures/faces';
import { confetti } from '../pictures/scenes';
import {
  getListOfPossibleProblems,
  initReviewRideState,
  reviewRideContentChanged,
  reviewRideRateChanged,
  submitReviewForRide,
  updateaActriveProblems,
} from '../review';
import { reviewInStore } from '../storeReview';
import { useRunsOn } from '../useRunsOn';

/** The text keys of the ratings from 1 to 5. */
const words = ['bad', 'not_so_good', 'ok', 'good', 'awesome'];
const GOOD = 4;

interface RatedRide {
  reservationId: number;
  projectId: number;
}

function Review({ reservationId, projectId }: RatedRide) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const isKeyboardHidden = useKeyboardHidden();
  const { rate, content, ratingOptions, ratingOptionsSelected, isLoading } = useAppSelector(
    (state) => state.reviewRide,
  );
  const settings = useAppSelector(({ admin }) => admin.settings);
  const isRated = rate > 0;
  useRunsOn(reservationId);

  useEffect(() => {
    dispatch(initReviewRideState());
    dispatch(getTavroState());
    dispatch(getListOfPossibleProblems(reservationId, projectId));
  }, [reservationId, projectId, dispatch]);

  const send = () => {
    if (settings?.rateLeadingToStoreRating?.includes?.(rate)) dispatch(reviewInStore());
    dispatch(submitReviewForRide(reservationId, projectId, rate, content, ratingOptionsSelected));
  };

  const isRightToLeft = isRtl(language);
  const side = useSide();
  const row = { flexDirection: androidFlexDirection(language) };
  return (
    <SafeAreaView style={styles.page}>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Pressable accessible={false} onPress={Keyboard.dismiss} style={styles.wide}>
          {isRated ? (
            <View style={styles.band} />
          ) : (
            <View style={styles.header}>
              <SvgXml xml={confetti} width={wp(100)} height={HEADER} style={styles.confetti} />
              <View style={[styles.logo, { backgroundColor: conf.colors.primary }]}>
                <Logo />
              </View>
              <TavroText fontWeight="bold" style={styles.title}>
                {text('rate_ride_title')}
              </TavroText>
              <TavroText style={styles.subtitle}>{text('rate_ride_subtitle')}</TavroText>
            </View>
          )}
          <TavroText style={styles.share}>{text('rate_ride_share')}</TavroText>
          <TavroText fontWeight="bold" style={styles.question}>
            {text('rate_ride_experience')}
          </TavroText>
          <View style={[styles.faces, row]}>
            {faces.map(({ plain, chosen }, index) => (
              <TouchableOpacity
                key={words[index]}
                accessibilityRole="radio"
                accessibilityLabel={text(`rate_ride_${words[index]}`)}
                aria-checked={rate === index + 1}
                onPress={() => dispatch(reviewRideRateChanged(index + 1))}
              >
                <SvgMarkup xml={rate === index + 1 ? chosen : plain} />
              </TouchableOpacity>
            ))}
          </View>
          <TavroText style={styles.word}>{isRated ? text(`rate_ride_${words[rate - 1]}`) : ''}</TavroText>
          <View style={styles.divider} />
          {isRated && (
            <>
              {!!ratingOptions?.length && (
                <TavroText fontWeight="bold" style={[styles.heading, side]}>
                  {text('rate_ride_what_is_wrong')}
                </TavroText>
              )}
              {ratingOptions?.map(({ id, description }) => {
                const isMarked = ratingOptionsSelected.includes(id);
                return (
                  <TouchableOpacity
                    key={id}
                    accessibilityRole="checkbox"
                    aria-checked={isMarked}
                    onPress={() => dispatch(updateaActriveProblems(id))}
                    style={[styles.chip, isMarked && styles.marked]}
                  >
                    <TavroText style={[styles.chipText, side]}>{description}</TavroText>
                  </TouchableOpacity>
                );
              })}
              <TavroText fontWeight="bold" style={[styles.heading, side]}>
                {text('rate_ride_experience_notes_title')}
              </TavroText>
              <BigTextInput
                value={content}
                placeholderTxt={text('rate_ride_experience_notes_placeholder')}
                isRTL={isRightToLeft}
                onChangeText={(note: string) => dispatch(reviewRideContentChanged(note))}
                style={styles.note}
              />
              {rate >= GOOD && <View style={styles.room} />}
            </>
          )}
        </Pressable>
      </KeyboardAwareScrollView>
      {isKeyboardHidden && (
        <WideButton
          text={text('rate_ride_experience_done')}
          color={conf.colors.button}
          disabled={!isRated}
          isLoading={isLoading}
          onPress={send}
          style={styles.done}
        />
      )}
      {settings?.skipRating === true && (
        <TavroText onPress={() => reset()} style={[styles.skip, { color: conf.colors.link ?? conf.colors.textColor }]}>
          {text('sc_skip', 'Skip')}
        </TavroText>
      )}
    </SafeAreaView>
  );
}

/** The last page of every ride asks how it was. */
export default function RateTheTrip({ params }: { params?: Partial<RatedRide> }) {
  const last = useAppSelector(({ drivingReducerV2 }) => drivingReducerV2.lastReservationInfo);
  const { reservationId, projectId } = last ?? params ?? {};
  const isKnown = !!reservationId && !!projectId;
  useEffect(() => {
    // A link opened this page, and no ride has ended.
    if (!isKnown) reset();
  }, [isKnown]);
  return isKnown && <Review reservationId={reservationId} projectId={projectId} />;
}

const HEADER = 229;

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: 20 },
  wide: { width: wp(100), flexGrow: 1, alignItems: 'center' },
  band: { height: 80 },
  header: { width: '100%', height: HEADER + 50, paddingTop: 50, alignItems: 'center', justifyContent: 'center' },
  confetti: { position: 'absolute', top: 50 },
  logo: { marginBottom: 14, paddingVertical: 8, paddingHorizontal: 16, borderRadius: 14 },
  title: { fontSize: 26, lineHeight: 36, textAlign: 'center', paddingHorizontal: 30 },
  subtitle: { fontSize: 16, lineHeight: 24, textAlign: 'center', paddingHorizontal: 30 },
  share: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
  question: { marginTop: 4, fontSize: 20, lineHeight: 30, textAlign: 'center', paddingHorizontal: 20 },
  faces: { width: '78%', marginTop: 20, justifyContent: 'space-between' },
  word: { height: 24, marginTop: 10, fontSize: 15, textAlign: 'center' },
  divider: { width: '83%', height: 1, marginTop: 8, backgroundColor: hairline },
  heading: { width: '83%', marginTop: 20, marginBottom: 8, fontSize: 16, lineHeight: 24 },
  chip: {
    width: '83%',
    minHeight: 44,
    marginBottom: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 14,
    justifyContent: 'center',
    backgroundColor: 'rgba(234, 238, 244, 0.9)',
  },
  marked: { backgroundColor: 'rgba(145, 0, 233, 0.07)' },
  chipText: { fontSize: 14, lineHeight: 20 },
  note: { width: '83%', height: Math.max(hp(13), 90), borderRadius: 14, borderWidth: 0, backgroundColor: softGround },
  room: { height: hp(25) },
  done: { height: 56, marginTop: 8, marginBottom: 16 },
  skip: { padding: 12, marginBottom: 40, fontSize: 16, textDecorationLine: 'underline' },
});
