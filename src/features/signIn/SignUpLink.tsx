import type { StyleProp, ViewStyle } from 'react-native';

import { useTexts } from '../../components';
import { useAppDispatch, useAppSelector } from '../../store';
import { QuestionLink } from './QuestionLink';
import { signUpPress } from './signUpPress';

interface SignUpLinkProps {
  /** The page whose texts the link uses. */
  page?: 'main_login' | 'tavro_login';
  style?: StyleProp<ViewStyle>;
}

/** Leads guests without an account to the registration, where the operator has one. */
export function SignUpLink({ page = 'main_login', style }: SignUpLinkProps) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isOffered = useAppSelector((state) => state.admin.settings?.regFlag ?? true);
  if (!isOffered) return null;
  return (
    <QuestionLink
      question={text(`${page}_no_account`)}
      link={text(`${page}_signup`)}
      onPress={() => dispatch(signUpPress())}
      style={style}
    />
  );
}
