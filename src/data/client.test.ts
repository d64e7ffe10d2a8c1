import axios, { type AxiosAdapter } from 'axios';
import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { inspect } from 'node:util';

import { NoAnswerError } from '../core/noAnswer';
import { scripted } from '../platform/scripted';
import { path, withQuery } from './api/call';
import { DamageReportApi } from './api/damageReportApi';
import { ReservationApi } from './api/reservationApi';
import { UserApi } from './api/userApi';
import { http, maskedUrl, setCustomerHeaders } from './client';
import { getEnumByType } from './enums';
import { UserRepository } from './repositories/userRepository';
import { scriptedApp } from './scripted/app';
import { apiHelper } from './upload';

const app = scriptedApp();
let stranger: Server;
let heard: IncomingMessage | undefined;
let said = '';
let url = '';
let answer = '';

beforeAll(async () => {
  stranger = createServer((request, response) => {
    heard = request;
    request.on('data', (part) => (said += part)).on('end', () => response.end(answer));
  }).listen(0, '127.0.0.1');
  await new Promise((resolve) => stranger.once('listening', resolve));
  url = `http://127.0.0.1:${(stranger.address() as AddressInfo).port}/card`;
});
beforeEach(() => {
  said = '';
  answer = '{"Token":"t"}';
});
afterAll(async () => {
  stranger.close();
});

it("tells a card provider nothing of the operator's", async () => {
  setCustomerHeaders({ customerToken: 'me', token: 'secret' });
  const card = { cc: '4242 4242 4242 4242', year: '2027', month: 7, rivhitParms: { CreateToken: false, Amount: 3 } };
  await expect(UserRepository.sendCreditCardDetails(card, { url, CreditboxToken: 'box' })).resolves.toEqual({
    Token: 't',
  });
  expect(Object.keys(heard!.headers).filter((name) => name.startsWith('x-'))).toEqual([]);
  expect(heard!.headers['content-type']).toMatch('application/x-www-form-urlencoded');
  expect(Object.fromEntries(new URLSearchParams(said))).toMatchObject({
    CardNum: '4242424242424242',
    CreateToken: 'true',
    ExpDate_YYMM: '2707',
    Amount: '3',
  });
});

it.each([
  ['a page', { kind: 'page' as const }],
  ['a page under a wrong type', { kind: 'refuse' as const, status: 200, code: '<html>Hotel</html>' }],
  ['a text', { kind: 'refuse' as const, status: 200, code: 'Please log in' }],
])("takes a hotel's login for no answer when it comes as %s", async (_, login) => {
  app.operator.fail({ call: 'GetEnums', ...login });
  await expect(getEnumByType('CarModel')).rejects.toThrow(NoAnswerError);
  app.operator.fail({ call: 'GetUpgrade', ...login });
  await expect(ReservationApi.getUpgrade()).resolves.toEqual({});
  await app.signIn(app.maya);
  const { id, vehicle } = app.ride({ customer: app.maya, stage: 'driving' });
  app.operator.fail({ call: 'EndReservationImage', ...login });
  await expect(ReservationApi.submitBicyclePhoto(id, 5, vehicle.id, scripted.photo!)).rejects.toThrow(NoAnswerError);
});

it('asks for what it keeps again when it was of no use', async () => {
  app.operator.fail({ call: 'GetEnums', kind: 'refuse', status: 200, code: '[{"allEnums":"none"}]' });
  await expect(getEnumByType('CarModel')).rejects.toThrow();
  await expect(getEnumByType('CarModel')).resolves.not.toHaveLength(0);
});

it('gives a plain look-up nothing where there is no network, and fails all else as lost', async () => {
  app.operator.fail({ call: 'GetUpgrade', kind: 'cutBefore' });
  app.operator.fail({ call: 'ForgotPassword', kind: 'cutAfter' });
  await expect(http.get('/GetUser/GetUpgrade')).resolves.toEqual({ data: {} });
  await expect(UserApi.forgotPassword('me')).rejects.toThrow(NoAnswerError);

  http.defaults.timeout = 50;
  app.operator.fail({ call: 'ForgotPassword', kind: 'silence' });
  await expect(UserApi.forgotPassword('me')).rejects.toThrow(NoAnswerError);
  http.defaults.timeout = 30_000;
});

it('shows no secrets in what an error tells a log', async () => {
  setCustomerHeaders({ customerToken: 'me', token: 'secret' });
  const error = await UserApi.login('me', 'secret', true).catch((refusal: unknown) => refusal);
  expect(error).toMatchObject({ response: { data: 4011 } });
  expect(inspect(error, { depth: 10 }) + JSON.stringify(error)).not.toContain('secret');
});

it('uploads as the given customer, and tells a refusal from tokens that ran out and from no answer', async () => {
  setCustomerHeaders({ customerToken: 'me', token: 'secret' });
  const customer = { customerToken: 'newcomer', loginToken: 'login' };
  http.defaults.baseURL = url;
  answer = 'photo.jpg';
  const upload = {
    action: 'POST',
    prefixUrl: '/Reservations/1/5/EndReservationImage',
    data: { text: 'ü' },
    customer,
  } as const;
  await expect(apiHelper(upload)).resolves.toBe('photo.jpg');
  expect(heard).toMatchObject({
    url: `/card${upload.prefixUrl}`,
    headers: { 'x-token': 'login', 'x-customer': 'newcomer' },
  });
  expect(JSON.parse(said)).toEqual({ text: 'ü' });

  http.defaults.baseURL = app.operator.url;
  await expect(apiHelper(upload)).rejects.toMatchObject({ response: { status: 401 } });
  app.operator.fail({ call: 'EndReservationImage', kind: 'refuse', status: 500, code: 0 });
  await expect(apiHelper(upload)).rejects.toBe('Image Was Not Upload');
  http.defaults.baseURL = 'http://127.0.0.1:9';
  await expect(apiHelper(upload)).rejects.toThrow(NoAnswerError);
  http.defaults.baseURL = app.operator.url;
});

it('keeps what people type within its place in an address', () => {
  expect(path`/Address/${'a/b?c d'}/${undefined}/x`).toBe('/Address/a%2Fb%3Fc%20d//x');
  expect(withQuery('/Go', { b: 'x&y=1', a: undefined, c: false })).toBe('/Go?b=x%26y%3D1&c=false');
  expect(maskedUrl('/5/UnLockDoor?CarID=1&PinCode=1234&isBleFirst=true')).toBe(
    '/5/UnLockDoor?CarID=1&PinCode=***&isBleFirst=true',
  );
});

/** Makes a call to a server that answers everything with this text. */
async function withAnswer<Result>(baseURL: string, data: string, call: () => Promise<Result>) {
  const answer: AxiosAdapter = async (config) => ({ status: 200, statusText: '', headers: {}, config, data });
  const before = [http, axios].map(({ defaults }) => defaults.adapter);
  http.defaults.baseURL = baseURL;
  for (const { defaults } of [http, axios]) defaults.adapter = answer;
  return call().finally(() => {
    [http.defaults.adapter, axios.defaults.adapter] = before;
    http.defaults.baseURL = app.operator.url;
  });
}

it.each([
  ['http://operator', '{"id":7}', false],
  ['https://operator', '{"id":7}', true],
  ['http://operator', '70123', false],
  ['https://operator', '70123', true],
  ['https://operator', '4426', false],
  ['http://operator', 'Updated', false],
  ['https://operator', 'Your password was changed', true],
  ['https://operator', '<title>Maintenance</title>', false],
  ['https://operator', 'false', false],
  ['http://operator', 'true', true],
])('at %s a change that is answered by %s is done: %s', async (baseURL, data, isDone) => {
  const changes = [() => UserApi.resetPassword('new', 'old')];
  // Nobody reads what the server says to this photo.
  if (isDone) changes.push(() => ReservationApi.submitBicyclePhoto(7, 5, 1, { uri: 'a.jpg' }));
  for (const change of changes) {
    const done = withAnswer(baseURL, data, change);
    if (isDone) await done;
    else await expect(done).rejects.toThrow(NoAnswerError);
  }
});

it('takes any name for the photo of a damage over HTTPS, and over HTTP an address', async () => {
  const photo = { reservation: 7, carID: 1, projectID: 5, imageData: '' };
  const upload = (baseURL: string) => withAnswer(baseURL, 'a1b2', () => DamageReportApi.uploadImage(photo));
  await expect(upload('https://operator')).resolves.toBe('a1b2');
  await expect(upload('http://operator')).rejects.toThrow(NoAnswerError);
});
