import { PopUp, useTexts } from '../../components';
import { useAppSelector } from '../../store';
import { youngDriver } from './pictures/youngDriver';

interface YoungDriverPopupProps {
  display: boolean;
  /** Called however the popup is closed. */
  onClose: () => void;
}

/**
 * Tells young drivers what the operator wants them to know, by region and language. It stays closed where there is no
 * text.
 */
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
