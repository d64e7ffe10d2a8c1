import { useState } from 'react';

import { useAppSelector } from '../../../store';
import { Consent } from '../Consent';
import { YoungDriverPopup } from '../YoungDriverPopup';

interface YoungDriverProps {
  isYoung: boolean;
  onChange: (isYoung: boolean) => void;
}

/**
 * A switch by which newcomers say that they are young drivers, with a text about what that means. Some operators don't
 * ask.
 */
export function YoungDriver({ isYoung, onChange }: YoungDriverProps) {
  const words: string | undefined = useAppSelector(({ admin, mainReducer }) => {
    const { newYoungDriverFlag, yungDriverBox } = admin.settings ?? {};
    const region = mainReducer.selectedRegion ?? '';
    return newYoungDriverFlag?.long?.[region] && yungDriverBox?.[region]?.[mainReducer.selectedLanguage ?? ''];
  });
  const [isPopupOpen, setPopupOpen] = useState(false);
  if (!words) return null;
  const change = (isOn: boolean) => {
    onChange(isOn);
    setPopupOpen(isOn);
  };
  return (
    <>
      <Consent isBox text={words} isOn={isYoung} onChange={change} />
      <YoungDriverPopup display={isPopupOpen} onClose={() => setPopupOpen(false)} />
    </>
  );
}
