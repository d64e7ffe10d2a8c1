import { fireEvent, screen } from '@testing-library/react-native';

import { draw } from '../testing';
import { Field } from './Field';
import { FormPage } from './FormPage';
import { isEmpty, useFields } from './useFields';

const isShort = (text: string) => text.length < 3;

function Page({ onSubmit }: { onSubmit: (texts: object) => void }) {
  const { fields, values, isRight, reset } = useFields({
    name: { isWrong: isShort, message: 'Too short' },
    code: { clean: (text) => text.toUpperCase(), isWrong: isShort, message: 'No code', isMarkedWhileTyping: true },
    again: { isWrong: (text, all) => isEmpty(text) || text !== all.code, message: 'Another one' },
  });
  const submit = () => {
    onSubmit(values);
    reset();
  };
  return (
    <FormPage button="Send" isReady={isRight} onSubmit={submit}>
      <Field field={fields.name} label="Name" />
      <Field field={fields.code} label="Code" />
      <Field field={fields.again} label="Again" isLast />
    </FormPage>
  );
}

it('marks what is wrong once it was left, or at once, and hands in only what is right', () => {
  const onSubmit = jest.fn();
  draw(<Page onSubmit={onSubmit} />);
  const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
  const said = () => ['Too short', 'No code', 'Another one'].filter((message) => screen.queryByText(message));

  type('Name', 'Ma');
  expect(said()).toEqual([]);
  fireEvent(screen.getByLabelText('Name'), 'blur');
  expect(said()).toEqual(['Too short']);
  type('Name', 'Maya');
  type('Code', 'a');
  expect(said()).toEqual(['No code']);
  type('Code', 'abc');
  type('Again', 'abc');
  fireEvent(screen.getByLabelText('Again'), 'submitEditing');
  expect(onSubmit).not.toHaveBeenCalled();

  type('Again', 'ABC');
  fireEvent(screen.getByLabelText('Again'), 'submitEditing');
  expect(onSubmit.mock.calls).toEqual([[{ name: 'Maya', code: 'ABC', again: 'ABC' }]]);
  // An emptied form has no errors yet, and nothing to send.
  expect([screen.getByLabelText('Name').props.value, said()]).toEqual(['', []]);
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();
});
