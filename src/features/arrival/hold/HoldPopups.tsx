import { useEffect } from 'react';

import { PopUp, useTexts } from '../../../components';
import { useAppDispatch, useAppSelector, type FlowState } from '../../../store';
import { holdPopups, type HoldPopup } from './popups';
import { reportPopup, reportTap } from './reports';

interface HoldPopupsProps {
  trip: FlowState;
  /** Only the screen in front asks. */
  isInFront: boolean;
  isReported?: boolean;
}

function HoldPopupView({ popup, trip, isInFront, isReported = false }: HoldPopupsProps & { popup: HoldPopup }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isOpen = useAppSelector(popup.isOpen) && isInFront;

  useEffect(() => {
    if (isOpen && isReported) dispatch(reportPopup(popup.appeared));
  }, [isOpen, isReported, popup, dispatch]);

  const answer = (report: HoldPopup['approved'], act: () => ReturnType<HoldPopup['onApprove']>) => () => {
    if (!isOpen) return;
    if (isReported) dispatch(reportTap(...report));
    dispatch(act());
  };

  return (
    <PopUp
      visible={isOpen}
      title={text(popup.title)}
      description={text(popup.description)}
      popupImage={popup.picture?.source}
      imageStyle={popup.picture?.style}
      approveText={{ text: text(popup.approveText) }}
      declineText={{ text: popup.declineText && text(popup.declineText) }}
      withCancel={popup.declineText ? true : undefined}
      backgroundClose="onDecline"
      onApprove={answer(popup.approved, () => popup.onApprove(trip))}
      onDecline={answer(popup.declined, popup.onDecline)}
    />
  );
}

/** What is asked and told while a vehicle waits. */
export const HoldPopups = (props: HoldPopupsProps) =>
  holdPopups.map((popup) => <HoldPopupView key={popup.title} popup={popup} {...props} />);
