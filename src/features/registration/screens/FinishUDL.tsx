import { useTexts } from '../../../components';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, type AppThunk } from '../../../store';
import { silentLogin } from '../../signIn/silentLogin';
import { Announcement } from '../Announcement';
import { accepted, refused } from '../pictures/licence';

/** The server's refusal to take a new licence from this customer. */
const UPDATE_REFUSED = 4409;

/** Leads back to the map, and reads again what the server says about the customer. */
const syncUserData = (): AppThunk => (dispatch) => {
  dispatch(silentLogin()).catch(console.warn);
  Actions.main();
};

function Accepted() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  useNoWayBack();
  return (
    <Announcement
      pieces={[
        { picture: accepted },
        { title: text('finish_udl_success_subtitle', 'Update was successful') },
        {
          text: text(
            'finish_udl_success_description',
            'your profile has been submitted & will be reviewed by our team within 24 hours. You will be notified once approved of if any extra information is needed.',
          ),
        },
      ]}
      button={text('finish_udl_success_button', 'Continue')}
      onPress={() => dispatch(syncUserData())}
    />
  );
}

function Refused({ code }: { code?: number }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  return (
    <Announcement
      pieces={[
        { picture: refused },
        { title: text('finish_udl_fail_subtitle') },
        { text: text(`finish_udl_fail_description_${code === UPDATE_REFUSED ? code : 4410}`) },
      ]}
      button={text('finish_udl_fail_button')}
      onPress={() => dispatch(syncUserData())}
    />
  );
}

interface FinishParams {
  isAccepted?: boolean;
  typeOfError?: number;
}

/** Tells whether the server took the customer's new driving licence. */
export default function FinishUDL({ params = {} }: { params?: FinishParams }) {
  return params.isAccepted ? <Accepted /> : <Refused code={params.typeOfError} />;
}
