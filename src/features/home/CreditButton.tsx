import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup, TavroText } from '../../components';
import { isCity } from '../../core/editions';
import { onPrimary } from '../../core/ink';
import { TOUCHABLE_SIZE } from '../../core/sizes';
import { generalIcons } from '../../icons';
import { Actions } from '../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../store';
import { useLabels } from '../map/labels';
import { saveRegistrationSourcePage } from '../registration/onboardingFields';
import { useRegionFlag } from './useRegionFlag';

/** The amount to show. A total that hasn't been loaded yet is negative. */
const amountOf = (total: number) => (Math.trunc(total) >= 0 ? Number(total).toFixed(2) : '0.00');

/** Shows customers their credit, and invites guests to join. */
export function CreditButton({ color = onPrimary }: { color?: string }) {
  const dispatch = useAppDispatch();
  const label = useLabels();
  const isShown = useRegionFlag('displayCreditFlag');
  const symbol: string = useAppSelector(({ admin }) => admin.settings?.currency?.symbol ?? '');
  const isGuest = useAppSelector(({ db }) => !db.user);
  const total = useAppSelector(({ creditReducer }) => creditReducer.creditTotal);
  const hasNews = useAppSelector(({ creditReducer }) => !!creditReducer.brazeCredits?.length);
  if (!isShown) return null;

  function open() {
    if (!isGuest) Actions.creditHome();
    else if (isCity) dispatch(saveRegistrationSourcePage('credit', true));
    else Actions.redirectToRegistration();
  }

  const text = `${symbol}${isGuest ? '0.00' : amountOf(total)}`;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[label('credit'), text, hasNews && label('news')].filter(Boolean).join(', ')}
      onPress={open}
      style={styles.area}
    >
      <TavroText numberOfLines={1} style={[styles.text, { color }]}>
        {text}
      </TavroText>
      {hasNews && (
        <View style={styles.dot}>
          <SvgMarkup xml={generalIcons.notificationDot()} />
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: TOUCHABLE_SIZE, height: TOUCHABLE_SIZE, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 15, writingDirection: 'ltr' },
  dot: { position: 'absolute', top: 0, right: -10 },
});
