import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';

import { PopUp } from '../../../components';
import { colorsV2 } from '../../../core/palette';
import type { BottomSheetRef } from '../../../navigation/appContext';
import { type RootState, useAppDispatch, useAppSelector } from '../../../store';
import { WaiverOffer } from '../../arrival/waiver/WaiverOffer';
import { radarPopups } from '../../radar/popups';
import { type Answer, readOpenPopup } from './popup';
import { popups } from './table';

const all = { ...popups, ...radarPopups };

const openPopup = (state: RootState) => readOpenPopup(all, state);

/** A popup that closes fades out with the texts that it had. */
function useLast<Value extends object>(value: Value | undefined) {
  const [last, setLast] = useState(value);
  if (value && !shallowEqual(value, last)) setLast(value);
  return value ?? last;
}

interface LayerProps {
  bottomSheetRef: BottomSheetRef;
}

function PopupsOfTable({ bottomSheetRef }: LayerProps) {
  const dispatch = useAppDispatch();
  const open = useAppSelector(openPopup, shallowEqual);
  const shown = useLast(open);
  const opened = open?.popup;

  useEffect(() => {
    if (opened?.onOpen) dispatch(opened.onOpen());
  }, [opened, dispatch]);

  if (!shown) return null;
  const { popup, approveText, declineText, ...texts } = shown;
  const answer = (give: () => Answer) => () => open && dispatch(give());
  return (
    <PopUp
      {...texts}
      visible={!!open}
      cardStyle={!texts.title && styles.untitled}
      PopUpBodyStyle={popup.picture && styles.underPicture}
      titleStyle={popup.isTitleColored && { color: colorsV2().primary }}
      popupImage={popup.picture?.source}
      imageStyle={popup.picture?.style}
      approveText={{ text: approveText }}
      declineText={{ text: declineText }}
      withCancel={declineText ? true : undefined}
      backgroundClose={popup.ignoresBackground ? false : 'onDecline'}
      onApprove={answer(() => popup.onApprove(bottomSheetRef))}
      onDecline={answer(popup.onDecline)}
    />
  );
}

/** The popups that may appear over any screen. Whoever wants one sets its flag in the store. */
const MainMapPopups = (props: LayerProps) => (
  <>
    <PopupsOfTable {...props} />
    <WaiverOffer />
  </>
);

export default MainMapPopups;

const styles = StyleSheet.create({
  untitled: { paddingTop: 40 },
  underPicture: { marginBottom: 14 },
});
