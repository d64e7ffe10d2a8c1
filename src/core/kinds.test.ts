import { atLeast, flag, list, number, record, text } from './kinds';

it('takes what is of the wrong kind for absent', () => {
  const settings = record({ interval: atLeast(1000), regFlag: flag, wait: number, currency: record({ symbol: text }) });
  const given = { interval: 'soon', regFlag: 'no', wait: 7, currency: 5, other: [1] };
  expect(settings(given)).toEqual({ wait: 7, other: [1] });
  expect([settings({ interval: 20 })?.interval, settings({ wait: NaN })?.wait]).toEqual([undefined, undefined]);

  const enums = list(record({ name: text }));
  expect([settings('<html>'), settings(null), settings([]), enums('<html>')]).toEqual(Array(4).fill(undefined));
  expect(enums([{ name: 'a' }, 7, null])).toEqual([{ name: 'a' }]);
});
