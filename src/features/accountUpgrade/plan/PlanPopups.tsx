import { PopUp, useTexts } from '../../../components';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { pageOf } from '../../help/webPages';
import { setContactUsPopup, setFailPricePlanUpgradePopup } from './popupFlags';
import { SuccessPricePlanUpgradePopup } from './SuccessPricePlanUpgradePopup';

interface PopupProps {
  display: boolean;
}

/** The server refused the change. */
function FailPricePlanUpgradePopup({ display }: PopupProps) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const close = () => dispatch(setFailPricePlanUpgradePopup(false));
  return (
    <PopUp
      isBothButtonsInside
      visible={display}
      title={text('fail_price_plan_upgrade_popup_title')}
      description={text('fail_price_plan_upgrade_popup_description')}
      approveText={{ text: text('fail_price_plan_upgrade_popup_try_again') }}
      declineText={{ text: text('fail_price_plan_upgrade_popup_contact') }}
      backgroundClose="onClose"
      onPress={close}
      onApprove={close}
      onDecline={() => {
        close();
        Actions.contactUs();
      }}
    />
  );
}

/** Some plans are sold only after a talk: the popup links to the operator's page about them. */
function ContactUsPopup({ display }: PopupProps) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const link = useAppSelector(pageOf('changePlanLink'));
  const close = () => dispatch(setContactUsPopup(false));
  return (
    <PopUp
      isBothButtonsInside
      visible={display}
      title={text('donwgrade_popup_title')}
      description={text('donwgrade_popup_description')}
      approveText={{ text: text('donwgrade_popup_accept') }}
      declineText={{ text: text('donwgrade_popup_decline') }}
      backgroundClose="onDecline"
      onDecline={close}
      onApprove={() => {
        close();
        if (!link) Actions.contactUs();
        else Actions.webViewPage({ link, title: text('contact_us_header_title'), onBackPressed: Actions.pop });
      }}
    />
  );
}

/** The popups that tell how a change of plan ended. */
export function PlanPopups({ cameFrom }: { cameFrom?: string }) {
  const flags = useAppSelector(({ UpgradePricePlanReducer }) => UpgradePricePlanReducer);
  return (
    <>
      <SuccessPricePlanUpgradePopup display={flags.showSuccessPricePlanUpgradePopup} cameFrom={cameFrom} />
      <FailPricePlanUpgradePopup display={flags.showFailPricePlanUpgradePopup} />
      <ContactUsPopup display={flags.showContactUsPopup} />
    </>
  );
}
