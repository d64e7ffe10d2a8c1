import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgXml } from 'react-native-svg';

import { TavroButton, useTexts } from '../../../components';
import { clockOnPrimary } from '../../../core/ink';
import { IS_IOS } from '../../../core/rtl';
import { hp } from '../../../core/sizes';
import { uuid } from '../../../core/utils';
import { flipShowFTRTutorial, getTavroState, TUTORIAL_SHOWN, UserDbController } from '../../../data';
import { reset } from '../../../navigation/service';
import { setStatusBar } from '../../../platform/statusBar';
import { setItem } from '../../../platform/storage';
import { useAppDispatch, type AppThunk } from '../../../store';
import { buildings } from '../../endRide/pictures/scenes';
import { Carousel } from '../carousel/Carousel';
import { PageDots } from '../carousel/PageDots';
import { useCarousel } from '../carousel/useCarousel';
import { FirstRideSlide } from '../firstRide/FirstRideSlide';
import { slides } from '../firstRide/slides';
import { TutorialEvent } from '../tutorialEvent';

/** Low phones need the room for the texts. */
const hasStreet = hp(100) >= 740;

/** Leads on to the car. This phone doesn't show the tutorial again. */
const onLastSlidePressed =
  (slide: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await setItem(TUTORIAL_SHOWN, 'true').catch(console.warn);
    dispatch(flipShowFTRTutorial());
    const token = await UserDbController.getDeviceToken().catch(() => null);
    void TutorialEvent('FTR_tutorial', token, slide, 'onGotIt', null, uuid());
    dispatch(getTavroState());
    reset();
  };

/** Explains what customers have to know before their first round trip. */
export default function FTRTutorial() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { bottom } = useSafeAreaInsets();
  const carousel = useCarousel(slides.length);
  const { slide, live, isLast, onPressPagination } = carousel;

  // On iPhones the clock stands on the slide, and some are white there.
  useEffect(() => {
    if (IS_IOS) setStatusBar({ content: slides[live].pictureHE ? clockOnPrimary : 'dark' });
  }, [live]);

  return (
    <>
      <Carousel carousel={carousel}>
        {slides.map((row) => (
          <FirstRideSlide key={row.lines[0][0]} {...row} />
        ))}
      </Carousel>
      <View style={[styles.foot, { paddingBottom: bottom + 20 }]} pointerEvents="box-none">
        {hasStreet && (
          <View style={styles.street}>
            <SvgXml xml={buildings} width="100%" height={90} />
          </View>
        )}
        <TavroButton
          buttonText={isLast ? text('ftr_last_slide_button', 'Got it') : text('ftr_button', 'next')}
          handleSubmitPress={() => (isLast ? dispatch(onLastSlidePressed(slide)) : onPressPagination(slide + 1))}
        />
        <PageDots carousel={carousel} activeColor="#F53689" />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  // Lets swipes through to the pages.
  street: { pointerEvents: 'none' },
});
