import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomButton, Loaded, SceneHeader, TavroText, useLoading, useTexts, WebLink } from '../../../components';
import { hp } from '../../../core/sizes';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { CodeButton } from '../referral/CodeButton';
import { pictures } from '../referral/pictures';
import { type ByRegion, onShare, referralCode } from '../referral/referral';

interface ReferralParams {
  /** Whether the side menu opened the page. Then the menu opens again when the customer goes back. */
  gotFromMenu?: boolean;
}

/** The code by which friends join, and a way to send it to them. */
export default function PromotionHowItWorks({ params }: { params?: ReferralParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { bottom } = useSafeAreaInsets();
  // The page isn't closed when others cover it, so it loads each time it comes to the front.
  const isFocused = useIsFocused();
  const { state, again } = useLoading(
    useCallback(async () => !isFocused || dispatch(referralCode()), [dispatch, isFocused]),
  );
  const code = useAppSelector(({ referral }) => referral.code);
  const settings = useAppSelector(({ admin }) => admin.settings);
  const { selectedRegion, selectedLanguage } = useAppSelector(({ mainReducer }) => mainReducer);
  const here = (texts?: ByRegion) => texts?.[selectedRegion ?? '']?.[selectedLanguage ?? ''];

  const leave = () => {
    Actions.main({ type: 'reset' });
    if (params?.gotFromMenu === true) Actions.drawerOpen();
  };

  return (
    <>
      <SceneHeader title={text('promotion_header_title', 'Invite Friends')} onPress={leave} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        <View style={styles.top}>
          <Image
            source={pictures.confetti.source}
            contentFit="cover"
            accessibilityLabel=""
            style={StyleSheet.absoluteFill}
          />
          <Image source={pictures.gift.source} accessibilityLabel="" style={pictures.gift.style} />
        </View>
        <TavroText accessibilityRole="header" fontWeight="bold" style={styles.title}>
          {text('refferal_content_title')}
        </TavroText>
        <TavroText style={styles.text}>{here(settings?.promotionContent)}</TavroText>
        <WebLink
          text={text('refferal_how_it_works_link')}
          link={here(settings?.howItWorksLinks)}
          title={text('refferal_webview_title')}
          style={styles.link}
        />
        <Loaded loading={{ state: code ? 'loaded' : state, again }}>
          <CodeButton code={code} />
          <CustomButton
            disabled={!code}
            onPress={() => dispatch(onShare(settings?.referalShareText, text('refferal_email_subject')))}
            buttonStyle={styles.invite}
          >
            {text('refferal_invite_friends')}
          </CustomButton>
        </Loaded>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: 14 },
  // On small phones the button must not lie below the window.
  top: { width: '100%', height: Math.min(hp(21), 170), alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 20, lineHeight: 27, textAlign: 'center', paddingHorizontal: 24 },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', paddingHorizontal: 32 },
  link: { fontSize: 16 },
  invite: { width: '70%', marginTop: 4 },
});
