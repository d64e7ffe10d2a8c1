import { TavroGeneralPopup } from '../../components';
import { openStorePage } from '../../platform/openers';

interface Props {
  visible: boolean;
  iOSAppstoreLink?: string;
  textsObj: { force_popup_title?: string; force_popup_description?: string; force_popup_approve?: string };
}

/** Says that the installed app is too old. The only way on leads to the store. */
export const ForceUpdate = ({ visible, iOSAppstoreLink, textsObj }: Props) => (
  <TavroGeneralPopup
    visible={visible}
    title={textsObj.force_popup_title || 'Version Update'}
    description={
      textsObj.force_popup_description ||
      'A new version is available for your device, download the latest update to continue'
    }
    approveText={{ text: textsObj.force_popup_approve || 'Download' }}
    onApprove={() => openStorePage(iOSAppstoreLink).catch(console.warn)}
  />
);
