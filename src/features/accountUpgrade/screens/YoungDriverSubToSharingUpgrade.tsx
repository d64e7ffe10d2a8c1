import { useTexts } from '../../../components';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Announcement } from '../../registration/Announcement';
import { youngDriver } from '../subscriber/pictures';
import { createAndUpdate } from '../subscriber/steps';
import { StepTitle } from '../subscriber/StepTitle';

/** Tells young subscribers what they have to know before they use shared cars. */
export default function YoungDriverSubToSharingUpgrade() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const word = (key: string) => text(key, key);
  const isLoading = useAppSelector(({ upgradeFlowReducer }) => upgradeFlowReducer.isLoading);
  return (
    <Announcement
      header={<StepTitle onClose={() => Actions.main()}>{word('sts_young_title')}</StepTitle>}
      pieces={[
        { picture: youngDriver },
        { title: word('sts_young_subtitle') },
        { text: word('sts_young_description') },
      ]}
      button={word('sts_young_button')}
      isLoading={isLoading}
      onPress={() => dispatch(createAndUpdate('STSYoungDriver'))}
    />
  );
}
