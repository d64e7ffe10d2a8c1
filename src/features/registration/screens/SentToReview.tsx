import { Loader, SceneHeader, useTexts } from '../../../components';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { Actions } from '../../../navigation/service';
import { lightHeader } from '../../../navigation/tree/headers';
import { useAppSelector } from '../../../store';
import { Announcement } from '../Announcement';
import { bell, clock, manualReview } from '../pictures/verdicts';

interface ReviewParams {
  /** Whether the registration began in the operator's subscription business. */
  isFromSub?: boolean;
}

const ownWords = {
  title: 'onfido_manual_review_title',
  subTitle: 'onfido_manual_review_subtitle',
  subTitle2: 'onfido_manual_review_subtitle2',
  description1: 'onfido_manual_review_description',
  description2: 'onfido_manual_review_description2',
  description3: 'onfido_manual_review_description3',
  description4: 'onfido_manual_review_description4',
  description5: 'onfido_manual_review_description5',
  buttonText: 'onfido_manual_review_main_button',
} as const;

type Words = Record<keyof typeof ownWords, string>;

/** The texts for subscribers. Where one is missing, the usual one is shown. */
const subscriberWords: Words = {
  title: 'sts_whatnext_title',
  subTitle: 'sts_whatnext_sbtitle',
  subTitle2: 'sts_whatnext_sbtitle2',
  description1: 'sts_whatnext_desc1',
  description2: 'sts_whatnext_desc2',
  description3: 'sts_whatnext_desc3',
  description4: 'sts_whatnext_desc4',
  description5: 'sts_whatnext_desc5',
  buttonText: 'sts_whatnext_button',
};

/** Says that people will look at the registration, and will get in touch. */
export default function SentToReview({ params = {} }: { params?: ReviewParams }) {
  const text = useTexts();
  const isLoading = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.isLoading);
  useNoWayBack();
  const word = (name: keyof Words) => (params.isFromSub && text(subscriberWords[name])) || text(ownWords[name]);
  return (
    <>
      <Announcement
        header={<SceneHeader {...lightHeader} iconColor="#ffffff" title={word('title')} enableBackButton={false} />}
        pieces={[
          { picture: manualReview },
          { text: `${word('subTitle')} <b>${word('subTitle2')}</b>` },
          { icon: clock, text: `${word('description1')} <b>${word('description2')}</b>` },
          { icon: bell, text: `${word('description3')} <b>${word('description4')}</b> ${word('description5')}` },
        ]}
        button={word('buttonText')}
        onPress={() => Actions.main({ type: 'reset' })}
      />
      <Loader visible={isLoading} />
    </>
  );
}
