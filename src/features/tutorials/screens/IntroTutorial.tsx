import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TavroButton, TavroText, useTexts } from '../../../components';
import { conf } from '../../../core/editions';
import { useAppDispatch } from '../../../store';
import { Carousel } from '../carousel/Carousel';
import { PageDots } from '../carousel/PageDots';
import { useCarousel } from '../carousel/useCarousel';
import { IntroSlide } from '../intro/IntroSlide';
import { slides } from '../intro/slides';
import { onSignUpPressed, onSkipPressed } from '../intro/wayOut';

const pages = Object.entries(slides);

/** Shown at the first start of the app. It leads to the map or to the registration. */
export default function IntroTutorial() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { bottom } = useSafeAreaInsets();
  const carousel = useCarousel(pages.length);
  const { slide, isLast, onPressPagination } = carousel;

  return (
    <>
      <Carousel carousel={carousel}>
        {pages.map(([name, row]) => (
          <IntroSlide key={name} {...row} />
        ))}
      </Carousel>
      <View style={[styles.foot, { paddingBottom: bottom }]} pointerEvents="box-none">
        <View style={isLast && styles.gone}>
          <PageDots carousel={carousel} activeColor="#1F1F67" />
        </View>
        {isLast ? (
          <TavroButton
            buttonText={text('intro_tutorial_last_slide_button', 'Sign up')}
            handleSubmitPress={() => dispatch(onSignUpPressed(slide))}
          />
        ) : (
          <TavroButton
            buttonText={text('intro_tutorial_button', 'next')}
            handleSubmitPress={() => onPressPagination(slide + 1)}
          />
        )}
        <TavroText
          accessibilityRole="link"
          onPress={() => onSkipPressed(slide)}
          style={[styles.guest, { color: isLast ? conf.colors.link : 'transparent' }]}
        >
          {text('intro_tutorial_guest', 'Continue as a guest')}
        </TavroText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  gone: { opacity: 0, pointerEvents: 'none' },
  guest: {
    alignSelf: 'center',
    fontSize: 15,
    lineHeight: 22,
    textDecorationLine: 'underline',
    paddingHorizontal: 20,
    paddingVertical: 10,
    marginTop: -10,
    marginBottom: 10,
  },
});
