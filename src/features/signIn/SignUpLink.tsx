import type { StyleProp, ViewStyle } from 'react-native';

import { useTexts } from '../../components';
import { useAppDispatch, useAppSelector } from '../../store';
import { QuestionLink } from './QuestionLink';
import { signUpPress } from './signUpPress';

/** Leads those without an account into registration, where the operator offers one. */
export function SignUpLink({ style }: { style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isOffered = useAppSelector((state) => state.admin.settings?.regFlag ?? true);
  if (!isOffered) return null;
  return (
    <QuestionLink
      question={text('main_login_no_account')}
      link={text('main_login_signup')}
      onPress={() => dispatch(signUpPress())}
      style={style}
    />
  );
}
