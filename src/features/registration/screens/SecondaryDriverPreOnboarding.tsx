import { useEffect } from 'react';

import { useTexts } from '../../../components';
import { isCity } from '../../../core/editions';
import { appIcons } from '../../../icons';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Announcement } from '../Announcement';
import { invitedBy, redirectToSelectedRegistration, selectRegestration } from '../choice';
import { sharedCar } from '../pictures/invitation';
import { useGuestsOnly } from '../useGuestsOnly';

interface InvitationParams {
  gotFromMenu?: boolean;
  customerName?: string;
  customerToken?: string;
}

const {
  SecondaryDriverPreOnboardingLic: licence,
  SecondaryDriverPreOnboardingLicQrl: greenLicence,
  SecondaryDriverPreOnboardingSelfi: light,
  SecondaryDriverPreOnboardingSelfiQrl: greenLight,
} = appIcons;

/** Greets a person whom a customer has invited to drive as well. */
export default function SecondaryDriverPreOnboarding({ params = {} }: { params?: InvitationParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const linked = useAppSelector((state) => state.mainReducer.deepLinkParams) as InvitationParams | null;
  const { customerName = '', customerToken } = params.customerName || params.customerToken ? params : (linked ?? {});
  useGuestsOnly();
  useEffect(() => () => void dispatch(selectRegestration(null)), [dispatch]);

  const begin = () => {
    const option = invitedBy(customerToken);
    dispatch(selectRegestration(option));
    dispatch(redirectToSelectedRegistration(option));
  };

  const greeting = params.gotFromMenu
    ? [{ title: text('did_you_got_an_invitation') }, { text: text('did_you_got_an_invitation_sub') }]
    : [
        { title: text('you_got_an_invitation') },
        { text: `${text('you_got_an_invitation_sub')}\n${customerName.replace('+', ' ')}` },
      ];
  const [question, rest = ''] = text('ready_to_go').split('?');
  return (
    <Announcement
      pieces={[
        ...greeting,
        { picture: sharedCar },
        { text: `<b>${question}?</b>${rest}` },
        { icon: (isCity ? greenLicence : licence)(), text: text('secondary_driverdrivers_licence') },
        { icon: (isCity ? greenLight : light)(), text: text('enough_light_to_take_a_selfie') },
      ]}
      button={text('phone_verification_continue_button')}
      onPress={begin}
    />
  );
}
