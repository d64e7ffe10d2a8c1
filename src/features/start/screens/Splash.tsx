import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { PopUp } from '../../../components';
import { conf } from '../../../core/editions';
import { clockOnPrimary } from '../../../core/ink';
import { pick } from '../../../core/pick';
import { reset } from '../../../navigation/service';
import { setStatusBar } from '../../../platform/statusBar';
import { getState, useAppDispatch, useAppSelector, type RootState } from '../../../store';
import { ForceUpdate } from '../ForceUpdate';
import { prepareStart } from '../prepareStart';
import { SplashImageAnimation } from '../SplashImageAnimation';
import { getDataFromAdmin } from '../startup';

const texts = {
  timeout: {
    en: {
      title: 'Poor Connection',
      description:
        'It looks like the network connection is weak, so the app can’t be used right now. Please move to an area with better reception and try again.',
      button: 'Try again',
    },
    he: {
      title: 'קליטה חלשה',
      description: 'נראה שהקליטה באזור חלשה, ולכן לא ניתן להשתמש באפליקציה כרגע. עברו למיקום עם קליטה טובה ונסו שוב',
      button: 'נסה שוב',
    },
  },
  general: {
    en: { title: 'Connection error', description: 'Please check your settings and try again', button: 'Try again' },
    he: { title: 'שגיאת התחברות', description: 'אנא בדוק את הגדרות ההתחברות ונסה שנית', button: 'נסה שוב' },
  },
};

/** Only these fields, since the rest of the slice changes often during the start. */
const readPopups = ({ mainReducer }: RootState) =>
  pick(
    mainReducer,
    'connectionError',
    'connectionErrorType',
    'forceUpdate',
    'selectedLanguage',
    'textsObjForForceUpdatePopup',
  );

/** Leads on to the map when the phone's back button has led back here. */
function useNoWayBack() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (getState().mainReducer.isSplashFinished) reset('main');
      }),
    [navigation],
  );
}

/** The first screen. It runs the start until another screen opens. */
export default function Splash() {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const { connectionError, connectionErrorType, forceUpdate, selectedLanguage, textsObjForForceUpdatePopup } =
    useAppSelector(readPopups, shallowEqual);
  const iOSAppstoreLink = useAppSelector((state) => state.admin.settings?.iOSAppstoreLink);

  useNoWayBack();
  useEffect(() => {
    setStatusBar({ content: clockOnPrimary, background: conf.colors.primary, isTranslucent: false });
    dispatch(prepareStart());
  }, [dispatch]);

  const tryAgain = async () => {
    if (isLoading) return;
    setIsLoading(true);
    await dispatch(getDataFromAdmin());
    setIsLoading(false);
  };

  const text =
    texts[connectionErrorType === 'timeout' ? 'timeout' : 'general'][selectedLanguage === 'he' ? 'he' : 'en'];
  return (
    <View style={styles.screen}>
      <SplashImageAnimation />
      <PopUp
        visible={connectionError}
        title={text.title}
        description={text.description}
        approveText={{ text: text.button }}
        onApprove={tryAgain}
        isLoading={isLoading}
        backgroundClose="onApprove"
        displayXbtn={false}
      />
      <ForceUpdate visible={forceUpdate} iOSAppstoreLink={iOSAppstoreLink} textsObj={textsObjForForceUpdatePopup} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
