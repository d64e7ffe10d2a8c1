import { type ComponentProps, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { conf } from '../../core/editions';
import { mark } from '../../icons';
import { put } from '../../icons/draw';
import { eye, strike } from '../../icons/shapes/signs';
import { SvgMarkup } from '../icon/SvgMarkup';
import { labelsWith } from '../text/labels';
import { Field } from './Field';

const useLabels = labelsWith({
  showPassword: { en: 'Show the password', he: 'הצגת הסיסמה', es: 'Mostrar la contraseña' },
});

const shownEye = mark('22 16', put(eye, '{1}'));
const hiddenEye = mark('22 16', put(eye, '{1}') + put(strike, '{1}'));
const QUIET = 'rgba(31, 31, 104, 0.5)';

/** A password, hidden until the customer wants to read it. */
export function PasswordField(props: Omit<ComponentProps<typeof Field>, 'children' | 'secureTextEntry'>) {
  const [isShown, setShown] = useState(false);
  const label = useLabels();
  const color = props.field.value ? conf.colors.textColor : QUIET;
  return (
    <Field
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="current-password"
      {...props}
      secureTextEntry={!isShown}
    >
      <TouchableOpacity
        accessibilityRole="switch"
        aria-checked={isShown}
        accessibilityLabel={label('showPassword')}
        onPress={() => setShown(!isShown)}
        style={styles.eye}
      >
        <SvgMarkup xml={isShown ? shownEye(color) : hiddenEye(color)} />
      </TouchableOpacity>
    </Field>
  );
}

const styles = StyleSheet.create({
  eye: { width: 48, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
