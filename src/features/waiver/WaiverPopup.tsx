import { PopUp, TavroText, useTexts } from '../../components';
import { conf } from '../../core/editions';
import { useAppDispatch, useAppSelector } from '../../store';
import { acceptWaiver, declineWaiver, readTerms } from './answers';
import { pictures } from './pictures';

const linkColor = conf.colors.textColor;

/** The offer to pay less for a damage on this ride, for operators without the newer popup. */
export function WaiverPopup() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { displayWaverPopUp, waverPrice, purchaseWaver, isLoading } = useAppSelector((state) => state.IamHereReducer);
  const decline = () => dispatch(declineWaiver());
  const openTerms = () =>
    dispatch(readTerms(text('waver_insurance_webview_link'), text('waver_insurance_webview_header_title')));
  return (
    <PopUp
      visible={!!displayWaverPopUp}
      title={`${text('waver_insurance_title')} ${waverPrice}`}
      description={text('waver_insurance_description')}
      extraDescription={text('waver_insurance_description_young')}
      customDOM={
        <TavroText
          accessibilityRole="link"
          onPress={openTerms}
          style={{ color: linkColor, textAlign: 'center', textDecorationLine: 'underline', paddingVertical: 8 }}
        >
          {text('waver_insurance_webview_button_text')}
        </TavroText>
      }
      popupImage={pictures.Waver.source}
      imageStyle={pictures.Waver.style}
      isBothButtonsInside
      isLoading={isLoading}
      approveText={{ text: text(`waver_insurance_main_button${purchaseWaver?.errorPurchase ? '_error' : ''}`) }}
      declineText={{ text: text('waver_insurance_decline_button') }}
      onApprove={() => dispatch(acceptWaiver())}
      onDecline={decline}
    />
  );
}
