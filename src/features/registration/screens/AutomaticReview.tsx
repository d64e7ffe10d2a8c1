import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTexts } from '../../../components';
import { LoadingPicture } from '../../../components/loaders/LoadingPicture';
import { useInterval } from '../../../core/utils';
import { deviceStorage } from '../../../data';
import { getState, useAppDispatch, useAppSelector, type AppThunk } from '../../../store';
import { Announcement } from '../Announcement';
import { getRegistrationState, setRegStateCounter } from '../reviewPoll';
import { newcomer } from '../road';

const PERIOD = 10_000;
const LAST_POLL = 30;

/** Begins to ask for the automatic verdict, also when a login has led the newcomer back here. */
const awaitVerdict = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setRegStateCounter(0, false, 'automaticReviewLong'));
  const customer = newcomer(getState());
  if (customer.loginToken) await deviceStorage.set('RegistrationStateObj', customer);
};

/** Goes on asking on the map, for newcomers who go there meanwhile. */
const awaitOnMap = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (await deviceStorage.find('RegistrationStateObj')) dispatch(setRegStateCounter(0, true, 'main'));
};

/** Shown while a machine checks the registration. Its verdict opens a page of its own. */
export default function AutomaticReview() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isAwaited = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.automaticCounter !== LAST_POLL);
  useEffect(() => {
    dispatch(awaitVerdict()).catch(console.warn);
    return () => void dispatch(awaitOnMap()).catch(console.warn);
  }, [dispatch]);
  useInterval(() => dispatch(getRegistrationState(false)), isAwaited ? PERIOD : null);

  const [begin, bold, end] = [
    text('onfido_auto_review_description'),
    text('onfido_auto_review_description2'),
    text('onfido_auto_review_description3'),
  ];
  return (
    <Announcement
      pieces={[
        { title: text('onfido_auto_review_subtitle') },
        {
          element: (
            <View style={styles.picture}>
              <LoadingPicture />
            </View>
          ),
        },
        { text: `${begin} <b>${bold}</b> ${end}` },
      ]}
    />
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
