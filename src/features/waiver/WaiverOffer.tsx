import { useEffect } from 'react';

import { isCity } from '../../core/editions';
import { useAppDispatch, useAppSelector } from '../../store';
import { reportOffer } from './answers';
import { WaiverPopup } from './WaiverPopup';
import { WaiverPopupV2 } from './WaiverPopupV2';

const hasNewPopup = !isCity;

/** Lies over whatever screen is open when the offer comes up. */
export function WaiverOffer() {
  const dispatch = useAppDispatch();
  const isNew = useAppSelector(({ admin }) => !!admin.settings?.newWaiverFlag);
  const isShown = useAppSelector(({ IamHereReducer }) => !!IamHereReducer.displayWaverPopUp);
  useEffect(() => {
    if (isShown) dispatch(reportOffer());
  }, [isShown, dispatch]);
  if (!isNew) return <WaiverPopup />;
  return hasNewPopup ? <WaiverPopupV2 /> : null;
}
