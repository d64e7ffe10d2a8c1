import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';

import { colorsV2 } from '../../core/palette';
import { useAppDispatch, useAppSelector } from '../../store';
import { InFrontContext } from '../sheet/OverPage';
import { PopUp } from './PopUp';
import { type Answer, type Popup, readOpenPopup } from './popupTable';

interface PopupsOfTableProps<Known> {
  popups: Record<string, Popup<Known>>;
  known: Known;
}

/** The last value that was there: a closing popup fades out with its texts. */
function useLast<Value extends object>(value: Value | undefined) {
  const [last, setLast] = useState(value);
  if (value && !shallowEqual(value, last)) setLast(value);
  return value ?? last;
}

/**
 * Shows the popup whose flag stands in the store, unless its page has gone behind another one. The popup's own answers
 * take the flag down again.
 */
export function PopupsOfTable<Known>({ popups, known }: PopupsOfTableProps<Known>) {
  const dispatch = useAppDispatch();
  const isInFront = useContext(InFrontContext);
  const open = useAppSelector((state) => (isInFront ? readOpenPopup(popups, state, known) : undefined), shallowEqual);
  const shown = useLast(open);
  const opened = open?.popup;

  const latest = useRef(known);
  useEffect(() => {
    latest.current = known;
  }, [known]);
  useEffect(() => {
    if (opened?.onOpen) dispatch(opened.onOpen(latest.current));
  }, [opened, dispatch]);

  if (!shown) return null;
  const { popup, picture, approveText, declineText, ...texts } = shown;
  const answer = (give?: (known: Known) => Answer) => () => open && give && dispatch(give(known));
  return (
    <PopUp
      {...texts}
      visible={!!open}
      cardStyle={!texts.title && styles.untitled}
      PopUpBodyStyle={picture && styles.underPicture}
      titleStyle={(popup.titleColor || popup.isTitleColored) && { color: popup.titleColor ?? colorsV2().text }}
      popupImage={picture?.source}
      imageStyle={picture?.style}
      approveText={{ text: approveText }}
      declineText={{ text: declineText }}
      withCancel={declineText ? true : undefined}
      displayXbtn={!!popup.onDecline}
      backgroundClose={popup.isApprovedByBackground ? 'onApprove' : !popup.ignoresBackground && 'onDecline'}
      onBackRequest={popup.isDeclinedByBack && answer(popup.onDecline)}
      onApprove={answer(popup.onApprove)}
      onDecline={answer(popup.onDecline)}
    />
  );
}

const styles = StyleSheet.create({
  untitled: { paddingTop: 40 },
  underPicture: { marginBottom: 14 },
});
