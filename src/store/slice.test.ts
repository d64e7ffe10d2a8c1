import { copy, flip, reset, setProp, slice } from './slice';

const places = [{ id: 1 }];
const reducer = slice(
  { isOpen: false, places, name: 'a' as string | undefined },
  {
    toggle: flip('isOpen'),
    rename: copy('name'),
    form: setProp,
    touch: {},
    reset,
  },
);

const before = { isOpen: true, places, name: 'b' };

it.each([
  ['flips a flag', { type: 'toggle' }, { ...before, isOpen: false }],
  ['makes a field absent that the action lacks', { type: 'rename' }, { ...before, name: undefined }],
  ['sets the field that the action names', { type: 'form', prop: 'name', value: 'c' }, { ...before, name: 'c' }],
  ['makes a copy where nothing changes', { type: 'touch' }, before],
  ['starts anew', { type: 'reset' }, { isOpen: false, places, name: 'a' }],
])('%s, in a new record that shares what it holds', (_what, action, expected) => {
  const after = reducer(before, action);
  expect(after).toStrictEqual(expected);
  expect(after).not.toBe(before);
  expect(after.places).toBe(places);
});

it.each(['unknown', 'constructor'])('hands back the same record for the action "%s"', (type) => {
  expect(reducer(before, { type })).toBe(before);
});
