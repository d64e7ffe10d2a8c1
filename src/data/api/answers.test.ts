import { NoAnswerError } from '../../core/noAnswer';
import { http } from '../client';
import { getEnums } from '../enums';
import { BillingApi } from './billingApi';
import { CardApi } from './cardApi';
import { CarsApi } from './carsApi';
import { CreditApi } from './creditApi';
import { RadarApi } from './radarApi';
import { RegistrationApi } from './registrationApi';
import { ReservationApi } from './reservationApi';
import { VehiclesApi } from './vehiclesApi';

const answerWith = (data: unknown) => jest.spyOn(http, 'request').mockResolvedValue({ status: 200, data });
const here = { latitude: 32, longitude: 34 };

it('takes what the server names as null for absent, at any depth', async () => {
  answerWith({
    id: 7,
    ble: null,
    location: { startLAT: null, parkingLAT: 32 },
    carDetails: { parkingImageURLList: [null] },
  });
  const ride = await ReservationApi.getReservationById(7);
  expect(JSON.stringify(ride)).toBe('{"id":7,"location":{"parkingLAT":32},"carDetails":{"parkingImageURLList":[]}}');

  answerWith({ totalBalance: null });
  expect(await CreditApi.getCreditVehicleTypes()).toEqual({ totalBalance: null });
});

it('leaves out the entries of a list that nobody can use', async () => {
  const packages = [
    null,
    { id: 1, packAmountWithSymbol: null },
    { packAmountWithSymbol: '₪5' },
    { id: 0, packAmountWithSymbol: '₪9' },
  ];
  answerWith(packages);
  expect(await BillingApi.getPackages()).toEqual([packages[3]]);

  answerWith({ a2A: [{ ...here, id: 1 }, { id: 2, latitude: null, longitude: 34 }, null], a2B: [] });
  expect((await VehiclesApi.v2FreeVehicles(32, 34, 12)).a2A).toEqual([{ ...here, id: 1 }]);
});

it.each<[string, () => Promise<unknown>, unknown]>([
  ['no parking', () => CarsApi.getAvailableParkings(32, 34), []],
  ['no free car', () => VehiclesApi.searchA2ASingle({ startDate: '', endDate: '', vehicleId: 1 }), {}],
  ['no search by radar', () => RadarApi.getRadarSearch(), []],
  ['no verdict of the bank', () => CardApi.getPaymentNotificationResult(null, 'id'), {}],
  ['no vouchers', () => CreditApi.getCreditVouchers(), {}],
  ['no prize', () => ReservationApi.getPriceCard(7, 5), {}],
])('takes an empty answer for %s', async (_, call, known) => {
  for (const nothing of [null, '']) {
    answerWith(nothing);
    expect(await call()).toEqual(known);
  }
});

it.each<[string, unknown, () => Promise<unknown>]>([
  ['a list that is a record', { welcome: 'hotel' }, () => RegistrationApi.getAgeRanges()],
  ['enumerations that are none', {}, getEnums],
  ['a purchase that is neither made nor refused', {}, () => BillingApi.purchasePackage(1)],
  ['a reservation without a number', { reservationID: 0 }, () => ReservationApi.create({})],
  ['nothing at all', null, () => RegistrationApi.getAgeRanges()],
])('counts %s as no answer', async (_, body, call) => {
  answerWith(body);
  await expect(call()).rejects.toBeInstanceOf(NoAnswerError);
});

it('draws unsound zones never, and those with an unsound hole only where they forbid something', async () => {
  const ring = [here, { latitude: 32.1, longitude: 34.8 }, { latitude: 32.2, longitude: 34.7 }];
  const zone = { polygonPoints: ring, vTypes: [3], modalityId: 3, polygonType: 1 };
  const oddHoles = [ring, ring.slice(1)];
  const sound = [{}, { holes: [] }, { holes: null }, { holes: [ring] }];
  const unsound = [
    { polygonPoints: ring.slice(1) },
    { polygonPoints: [...ring, { latitude: '32', longitude: 34 }] },
    { vTypes: undefined },
    { holes: {} },
    { holes: oddHoles },
  ];
  answerWith({ polygons: [null, ...[...sound, ...unsound].map((changes) => ({ ...zone, ...changes }))] });
  expect((await VehiclesApi.getPolygons()).polygons).toHaveLength(sound.length);

  answerWith({ polygons: [{ ...zone, polygonType: 2, holes: oddHoles }] });
  expect((await VehiclesApi.getPolygons()).polygons).toEqual([{ ...zone, polygonType: 2 }]);
});
