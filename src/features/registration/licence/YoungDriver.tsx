import { useState } from 'react';

import { useAppSelector } from '../../../store';
import { Consent } from '../Consent';
import { YoungDriverPopup } from '../YoungDriverPopup';

interface YoungDriverProps {
  isYoung: boolean;
  onChange: (isYoung: boolean) => void;
}

/** Where the operator asks for it, newcomers tell that they are young drivers, and read what that means. */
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
