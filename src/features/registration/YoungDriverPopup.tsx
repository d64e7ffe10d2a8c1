import { PopUp, useTexts } from '../../components';
import { useAppSelector } from '../../store';
import { youngDriver } from './pictures/youngDriver';

interface YoungDriverPopupProps {
  display: boolean;
  /** Every way out leads here. */
  onClose: () => void;
}

/** What the operator wants young drivers to know, by region and language. Where it says nothing, nothing opens. */
export function YoungDriverPopup({ display, onClose }: YoungDriverPopupProps) {
  const text = useTexts();
  const words: string | undefined = useAppSelector(
    ({ admin, mainReducer }) =>
      admin.settings?.yungDriver?.[mainReducer.selectedRegion ?? '']?.[mainReducer.selectedLanguage ?? ''],
  );
  return (
    <PopUp
      visible={display && !!words}
      title={text('young_driver_popup_title')}
      popupImage={youngDriver.source}
      description={words}
      approveText={{ text: text('young_driver_button_popup') }}
      backgroundClose="onClose"
      onPress={onClose}
      onApprove={onClose}
    />
  );
}
