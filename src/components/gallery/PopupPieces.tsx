import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showToast } from '../../core/messages';
import { colorsV2 } from '../../core/palette';
import { CustomButton } from '../buttons/CustomButton';
import { Loader } from '../loaders/Loader';
import { PopUp } from '../popups/PopUp';
import { TavroGeneralPopup } from '../popups/TavroGeneralPopup';
import { BottomSlide, type BottomSlideHandle } from '../sheet/BottomSlide';
import { FlagSheet } from '../sheet/FlagSheet';
import { TavroText } from '../TavroText';
import { BaseToast } from '../toast/BaseToast';
import { Piece } from './Piece';
import { useSamples } from './samples';

const LOADING_TIME = 3000;
const SHEET_HEIGHTS = ['30%'];

const kinds = [
  'PopUp',
  'PopUp, both buttons',
  'PopUp, long',
  'TavroGeneralPopup',
  'Loader',
  'FlagSheet',
  'BottomSlide',
] as const;
export type OverlayName = (typeof kinds)[number];

export function PopupPieces({ overlay }: { overlay?: string }) {
  const words = useSamples();
  const [shown, setShown] = useState<string | undefined>(overlay);
  const close = () => setShown(undefined);
  const slide = useRef<BottomSlideHandle>(null);
  useEffect(() => {
    if (shown === kinds[6]) slide.current?.expand();
    else slide.current?.close();
  }, [shown]);

  const open = (kind: OverlayName) => {
    setShown(kind);
    if (kind === 'Loader') setTimeout(close, LOADING_TIME);
  };

  const texts = { approveText: { text: words.reserve }, declineText: { text: words.notNow } };
  const popup = { ...texts, title: words.question, description: words.kept, onApprove: close, onDecline: close };
  const toast = { isVisible: false, hide: () => undefined, isRtl: words.isHebrew, text2: words.kept };

  return (
    <>
      <Piece name="PopUp, TavroGeneralPopup, Loader, sheets" style={{ gap: 10 }}>
        {kinds.map((kind) => (
          <CustomButton key={kind} onPress={() => open(kind)} textStyle={{ fontSize: 15 }}>
            {kind}
          </CustomButton>
        ))}
      </Piece>
      <Piece name="Toast" style={{ gap: 10 }}>
        <BaseToast {...toast} type="success" text1={words.done} />
        <BaseToast {...toast} type="error" text1={words.failed} />
        <BaseToast {...toast} type="info" text1={words.status} />
        <CustomButton
          onPress={() => showToast({ type: 'success', text1: words.done, text2: words.kept, isRtl: words.isHebrew })}
        >
          {words.open}
        </CustomButton>
      </Piece>

      <PopUp {...popup} visible={shown === kinds[0]} withCancel backgroundClose="onDecline" />
      <PopUp
        {...popup}
        visible={shown === kinds[1]}
        isBothButtonsInside
        subDescription={words.car}
        isHavingWebView
        webViewLink="about:blank"
        webViewTitle={words.readMore}
        webViewButtonText={words.readMore}
        webViewButtonTextColor={colorsV2().link}
        onPressInside={() => setShown((before) => (before ? undefined : kinds[1]))}
      />
      <PopUp {...popup} visible={shown === kinds[2]} description={`${words.kept} `.repeat(10)} />
      <TavroGeneralPopup {...popup} visible={shown === kinds[3]} withCancel />
      <Loader visible={shown === kinds[4]} />
      <FlagSheet isOpen={shown === kinds[5]} style={styles.sheet}>
        <TavroText>{words.kept}</TavroText>
        <CustomButton onPress={close}>{words.notNow}</CustomButton>
      </FlagSheet>
      <BottomSlide
        ref={slide}
        hasBackdrop
        snapPointss={SHEET_HEIGHTS}
        fadeIn={() => slide.current?.getIndex() === -1 && close()}
        content={
          <View style={styles.sheet}>
            <TavroText>{words.kept}</TavroText>
          </View>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ sheet: { padding: 30, gap: 20 } });
