import axios, { type AxiosInstance } from 'axios';
import { createDecipheriv } from 'node:crypto';
import { oneTimeCode } from '../src/features/start/oneTimeCode';
import { startOperator, type Operator } from './server';
import { freeVehicles, move } from './world/reservations';
import { nearest, placed } from './world/town';
import { hasUnit } from './world/units';
import { ONE_WAY, ROUND_TRIP } from './world/vehicles';

/** In minutes. */
const DAY = 24 * 60;

let operator: Operator;
let time = Date.UTC(2030, 4, 1, 9);

beforeAll(async () => {
  operator = await startOperator({ now: () => time });
});
beforeEach(() => operator.reset());
afterAll(() => operator.close());

function client(headers = {}): AxiosInstance {
  const http = axios.create({ baseURL: operator.url, headers, validateStatus: () => true });
  http.defaults.headers.post['Content-Type'] = 'application/x-www-form-urlencoded';
  http.interceptors.request.use((request) => {
    request.headers.set('x-client-shade', oneTimeCode(operator.world.settings.totpGeneratorKey, time));
    return request;
  });
  return http;
}

async function signedIn(phoneNumber = '+972501234567') {
  const { data } = await client().post('/Security/SMSCodeRequest', { phoneNumber });
  const login = { phoneNumber, verificationCode: operator.world.sms[0].code, ...data };
  const [entry] = (await client().post('/Security/SMSLogin', login)).data;
  return { entry, http: client({ 'x-Token': entry.token, 'x-Customer': entry.customerToken }) };
}

const freeCar = (project: number) =>
  nearest(
    freeVehicles(operator.world).filter((one) => one.vType === 1 && one.project === project),
    operator.world.position,
  );

it('sends texts once and says 201 to those who have them', async () => {
  const ask = (version: number) => axios.post(`${operator.url}/api/v1/operator/getAll`, { language: 'he', version });
  const first = await ask(0);
  expect(first).toMatchObject({ status: 200, data: { operatorAPIUrl: operator.url } });
  expect(first.data.translations).toBeDefined();
  const second = await ask(first.data.version);
  expect(second.status).toBe(201);
  expect(second.data).not.toHaveProperty('translations');
});

it('refuses a wrong one-time code with 403 and tokens that ran out with 401, and lets a refresh in', async () => {
  const { http, entry } = await signedIn();
  const get = (headers = {}) => http.get('/GetUser/Get', { headers });
  expect((await get()).data.personal.customerToken).toBe(entry.customerToken);

  http.interceptors.request.clear();
  expect((await get({ 'x-client-shade': '12345678' })).status).toBe(403);

  const { http: later } = await signedIn();
  await axios.post(`${operator.url}/sandbox/tokens`, {});
  expect((await later.get('/GetUser/Get')).status).toBe(401);
  const again = await client().post('/Security/LoginRefresh', {
    xToken: entry.token,
    refreshToken: entry.refreshToken,
  });
  later.defaults.headers.common['x-Token'] = again.data[0].token;
  expect(
    (await client({ 'x-Token': again.data[0].token, 'x-Customer': entry.customerToken }).get('/GetUser/Get')).status,
  ).toBe(200);
});

it('takes a one-way ride from the map to the history', async () => {
  const { http } = await signedIn();
  const car = freeCar(ONE_WAY);
  const onMap = async () =>
    (await client().get('/FreeVehicles/vFlat?Zoom=11')).data.a2B.some((one: { id: number }) => one.id === car.id);
  expect(await onMap()).toBe(true);

  const created = await http.put('/Reservations/Create', {
    vType: 1,
    carID: car.id,
    projectID: 5,
    creditCardID: '1234',
  });
  const id = created.data.reservationID;
  const path = `/Reservations/${id}/5`;
  const state = async () => {
    const [one] = (await http.get('/Reservations/GetState')).data;
    return one && [one.reservationId, one.mainStatus, one.secondaryStatus, one.passStatus.isPassDamage];
  };
  expect(await state()).toEqual([id, 0, 1, false]);
  expect(await onMap()).toBe(false);
  const { http: other } = await signedIn('+972521234568');
  expect(await other.put('/Reservations/Create', { carID: car.id })).toMatchObject({ status: 406, data: 4000 });
  const scan = `/Vehicles/GetInfo?projectType=1&Value=${car.id}`;
  expect(await other.get(scan)).toMatchObject({ status: 406, data: 4354 });
  expect(await http.get(scan)).toMatchObject({ status: 200, data: { isVehicleAvalible: false } });

  const arrive = (LAT: number, LNG: number, CarId = car.id) => http.post(`${path}/Arrived`, { LAT, LNG, CarId });
  expect(await arrive(car.latitude, car.longitude)).toMatchObject({ status: 406, data: 4106 });
  move(operator.world, { latitude: car.latitude, longitude: car.longitude });
  expect(await arrive(car.longitude, car.latitude)).toMatchObject({ status: 406, data: 4106 });
  expect(await arrive(car.latitude, car.longitude, 1)).toMatchObject({ status: 406, data: 1956 });
  expect((await arrive(car.latitude, car.longitude)).status).toBe(200);
  expect(await state()).toEqual([id, 1, 20, false]);

  const photo = { reservation: id, carID: car.id, projectID: 5, imageData: 'AAAA' };
  expect(await http.put('/Damage/Upload', photo)).toMatchObject({ status: 406, data: 4109 });
  const { data: address } = await http.put('/Damage/Upload', { ...photo, imageData: '/9j/2Q==' });
  const damage = { projectID: 5, carId: car.id, reservationId: id, description: 'A dent', imagesUrl: [address] };
  await http.put('/Damage/CreateV2', damage);
  expect((await http.get(`/Damage/GetList?CarID=${car.id}`)).data).toContainEqual({
    description: 'A dent',
    imageUrl: address,
    isPending: true,
  });
  await http.post('/Damage/Approve', { carID: car.id, reservationId: id, projectID: 5 });
  expect(await state()).toEqual([id, 1, 20, true]);

  const unlock = (pin: string, verify: boolean) =>
    http.post(`${path}/UnLockDoor?CarID=${car.id}&PinCode=${pin}&isBleFirst=false&verifyPinCode=${verify}`);
  expect(await unlock('9999', true)).toMatchObject({ status: 406, data: 4117 });
  expect((await unlock('1234', true)).status).toBe(200);
  expect(await state()).toEqual([id, 1, 20, true]);
  await unlock('1234', false);
  expect(await state()).toEqual([id, 1, 40, true]);
  await http.post(`${path}/StopOver`);
  expect(await state()).toEqual([id, 1, 30, true]);
  await unlock('1234', false);

  time += 20 * 60_000;
  move(operator.world, placed([0.09, 0.02]));
  const end = () => http.post(`${path}/EndReservation`);
  expect(await end()).toMatchObject({ status: 406, data: 4077 });
  move(operator.world, placed([0, 0]));
  const { data: report } = await axios.post(`${operator.url}/sandbox/ride`, { engineOn: true });
  expect(report.doors[0]).toMatchObject({ vehicle: car.id, action: 'unlock', isBleFirst: false });
  expect(await end()).toMatchObject({ status: 406, data: 4079 });
  await axios.post(`${operator.url}/sandbox/ride`, { engineOn: false });
  expect((await end()).status).toBe(200);
  expect(await state()).toBeUndefined();
  const past = await http.get('/Reservations/GetAllReservations?page=1&count=15&isPast=true');
  expect(past.data[0]).toMatchObject({ id, mainStatusID: 3, paymentRemainingAmount: expect.any(Number) });
  expect(past.data[0].paymentRemainingAmount).toBeGreaterThan(30);
  expect(await onMap()).toBe(true);
});

it.each([2, 3, 4, 5, 6, 7, 8, 9])('takes a vehicle of type %d from its code into a ride', async (vType) => {
  const { http } = await signedIn();
  const codes: { vType: number; code: string }[] = (await axios.get(`${operator.url}/sandbox/codes`)).data;
  const { code } = codes.find((one) => one.vType === vType)!;
  const look = (value: string) => http.get(`/Vehicles/GetInfo?projectType=1&Value=${encodeURIComponent(value)}`);
  expect(await look(`${code}?v=1`)).toMatchObject({ status: 406, data: 4344 });
  const { id, location, licencePlate } = (await look(code)).data;
  const created = await http.put('/Reservations/Create', { carID: id, LicensePlate: licencePlate, ...location });
  const path = `/Reservations/${created.data.reservationID}/5`;
  move(operator.world, { latitude: location.latitude, longitude: location.longitude });
  await http.post(`${path}/Arrived`, { LAT: location.latitude, LNG: location.longitude, CarId: id });
  if (vType === 5) {
    const payload = (await http.get(`/Reservations/GetReservationStatus?VehicleID=${id}`)).data;
    const { key, iv } = operator.world.settings.ebikePayload;
    const cipher = createDecipheriv('aes-128-cbc', key, iv);
    expect(JSON.parse(cipher.update(payload, 'base64', 'utf8') + cipher.final('utf8'))).toHaveProperty('MACAddress');
    await http.post(`${path}/UpdateStatus?isLocked=false`);
  } else if (vType !== 6) {
    await http.post(`${path}/UnLockDoor?CarID=${id}&PinCode=${vType === 2 ? 1234 : '0000'}&verifyPinCode=false`);
  }
  expect((await http.get('/Reservations/GetState')).data).toMatchObject([
    { carId: id, mainStatus: 1, secondaryStatus: 40 },
  ]);
});

it('opens a car by the commands that came with its reservation, for whoever stands beside it', async () => {
  const { http } = await signedIn();
  const car = freeVehicles(operator.world).find((one) => hasUnit(one) && one.project === ONE_WAY)!;
  const { data } = await http.put('/Reservations/Create', { carID: car.id });
  const { ble, enableBle } = (await http.get(`/Reservations/${data.reservationID}/5/Get`)).data;
  const look = async () => (await axios.get(`${operator.url}/sandbox/bluetooth`)).data;
  const say = async (name: string) =>
    (await axios.post(`${operator.url}/sandbox/bluetooth/command`, { command: ble.commandsMobile[name] })).data.verdict;
  expect(enableBle).toBe(true);
  expect(await look()).toMatchObject({ name: ble.unitname, inReach: false });
  move(operator.world, { latitude: car.latitude, longitude: car.longitude });
  expect(await look()).toMatchObject({ inReach: true });
  expect(await say('unlockDoorON')).toBe('no');
  expect([await say('bleUnLock'), await say('unlockDoorON')]).toEqual(['yes', 'yes']);
  expect((await axios.get(`${operator.url}/sandbox/ride`)).data.rides).toMatchObject([
    { vehicle: car.id, isOpen: true },
  ]);
});

it('gives up a vehicle that nobody came for, and hands over a booked one in time', async () => {
  const { http } = await signedIn();
  const live = async () => (await http.get('/Reservations/GetState')).data;
  await http.put('/Reservations/Create', { carID: freeCar(ONE_WAY).id });
  time += 16 * 60_000;
  expect(await live()).toEqual([]);

  const car = freeCar(ROUND_TRIP);
  const at = (minutes: number) => operator.world.date(time + minutes * 60_000).replace('T', ' ');
  const book = (start: number, end: number, search = {}) =>
    http.put('/Reservations/Create', { carID: car.id, start: at(start), end: at(end), ...search });
  const badTimes = [
    [-60, 120],
    [60, 61],
    [60, 12 * DAY],
    [100 * DAY, 100 * DAY + 180],
  ];
  for (const [start, end] of badTimes) expect(await book(start, end)).toMatchObject({ status: 406, data: 4103 });

  expect((await book(60, 300)).status).toBe(200);
  expect(await book(200, 400)).toMatchObject({ status: 406, data: 4000 });
  const query = `startDate=${at(240)}&endDate=${at(540)}&vehicleid=${car.id}`;
  const { id: searchID, vehicle } = (await http.get(`/FreeVehicles/SearchA2ASingle?${query}`)).data;
  expect(vehicle).toMatchObject({ isStartFlexiable: true, isEndFlexiable: false });
  expect(await book(330, 540, { searchID })).toMatchObject({ status: 406, data: 4105 });
  expect((await book(0, 0, { searchID, start: vehicle.start, end: vehicle.end })).status).toBe(200);

  const booked = async () => (await http.get('/Reservations/GetAllReservations?isPast=false')).data[0];
  expect(await live()).toEqual([]);
  expect(await booked()).toMatchObject({ mainStatusID: 0 });
  time += 45 * 60_000;
  expect(await live()).toMatchObject([{ projectId: 1, mainStatus: 2, secondaryStatus: 20 }]);
  expect(await booked()).toMatchObject({ mainStatusID: 2 });
  await axios.post(`${operator.url}/sandbox/bookings`, { minutes: 20 });
  expect(await live()).toHaveLength(2);
});

it('rents a car by the day from its hub, at the price that was shown', async () => {
  const { http } = await signedIn();
  const [hub] = (await http.post('/FreeVehicles/GetAllHubs')).data;
  const [start, end] = [2, 9].map((days) =>
    operator.world
      .date(time + days * DAY * 60_000)
      .slice(0, 16)
      .replace('T', ' '),
  );
  const { items } = (await http.post('/FreeVehicles/SearchMidTerm', { start, end, hub })).data;
  expect(items).toHaveLength(4);
  const { data } = await http.put('/Reservations/Create', { carID: items[0].vehicleid, start, end });
  const record = (await http.get(`/Reservations/${data.reservationID}/1/Get`)).data;
  expect(record).toMatchObject({ a2aMidTerm: true, mid: { mindays: 3 } });
  expect(`₪${record.billing.estimatedCost}`).toBe(items[0].price);
});
