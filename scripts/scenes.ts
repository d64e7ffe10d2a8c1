import type { Operator } from '../sandbox/server';
import { people } from '../sandbox/world/customers';
import { rentalHubs } from '../sandbox/world/hubs';
import { regions } from '../sandbox/world/regions';
import { reservationsOf } from '../sandbox/world/reservations';
import { issueTokens } from '../sandbox/world/tokens';
import { vehicleById } from '../sandbox/world/vehicles';
import { getCurrent, setTimeOffset } from '../src/core/clock';
import { raised } from '../src/features/home/popups/raised';
import { INVITED, LONG, pages, SHORT } from '../src/features/registration/flows';
import type { Row } from '../src/navigation/tree/rows';
import { root } from '../src/navigation/tree/table';
import type { Action } from '../src/store';
import {
  DbActionTypes,
  GeneralActionTypes,
  LoginActionTypes,
  MapActionTypes,
  MidTermActionTypes,
  OnboardingActionTypes,
  RideActionTypes,
  TripFlowActionTypes,
} from '../src/store/actionTypes';

/** The number of a car near the customer. */
const CAR = 1156;

export interface Scene {
  /** The path of a page that can't be opened by its own name: "stack.page". */
  route?: string;
  /** Whether the page is for guests only. */
  isForGuests?: boolean;
  /** The page from which this one is opened. Without it, it is the map. */
  from?: string;
  /** Sent to the store before the page opens. */
  actions?: Action[];
  params?: object;
  /** The number of the vehicle whose marker is then pressed on the map. */
  press?: number;
  /** The button that answers the system's alert over the page. */
  answer?: string;
}

/** A scene with its name. */
export interface Shot extends Scene {
  file: string;
  route: string;
}

/** The stage of a trip, by the server's numbers. */
type Stage = [mainStatus: number, secondaryStatus: number, isPassDamage: boolean];

const held: Stage = [0, 1, false];
const reached: Stage = [1, 20, false];
const driven: Stage = [1, 40, true];
const resting: Stage = [1, 30, true];

/** The scene of a customer with a one-way vehicle, near the middle of the town. */
function trip({ url, world }: Operator, stage: Stage, vType = 1): Scene {
  const [mainStatus, secondaryStatus, isPassDamage] = stage;
  setTimeOffset(world.settings.timezoneOffset.offset * 60);
  const entry = {
    projectId: 5,
    reservationId: 1,
    carId: 1,
    vType,
    modalityId: vehicleById(world, CAR)?.modality,
    mainStatus,
    secondaryStatus,
    passStatus: { isPassDamage },
    lastUpdated: getCurrent().toISOString(),
    reservationDate: { billingStartTimeSecondsPassed: isPassDamage ? 754 : 0 },
    reservationDetails: {
      carDetails: {
        vType,
        carModel: 'Nerio E',
        licensePlate: '291-14-730',
        nickname: 'Rosa',
        carImageURL: `${url}/sandbox/vehicles/1.svg`,
      },
      location: { fullAddressStart: 'Stone Street 12, Old Town' },
    },
    locationDetails: { location: { latitude: 32.0675, longitude: 34.7815 } },
  };
  return { actions: [{ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [entry] }] };
}

const scanned: Scene = { answer: 'Half of it' };

const awayFromParking = {
  parkingLAT: 32.0675,
  parkingLNG: 34.7815,
  startLAT: 32.0675,
  startLNG: 34.7815,
  fullAddressStart: 'Stone Street 12, Old Town',
  carFullAddress: 'Pine Street 43, Old Town',
  distanceToCarInMeters: 120,
};

/** The scene of a customer with a booked car. */
function roundTrip({ url }: Operator, stage: Stage, { isOver = false, fuel = '' } = {}): Scene {
  const [mainStatus, secondaryStatus, isPassDamage] = stage;
  const entry = {
    projectId: 1,
    reservationId: 2,
    carId: 2,
    vType: 1,
    mainStatus,
    secondaryStatus,
    passStatus: { isPassDamage },
    fuelRangeLevel: fuel,
    reservationDate: { toEndSecondsRemained: isOver ? -60 : 5400 },
    reservationDetails: {
      startDate: '2030-05-04T10:30:00',
      endDate: '2030-05-04T14:00:00',
      carDetails: {
        carModel: 'Nerio E',
        licensePlate: '291-14-730',
        nickname: 'Rosa',
        carImageURL: `${url}/sandbox/vehicles/1.svg`,
      },
      location: awayFromParking,
    },
    locationDetails: { location: { latitude: 32.068, longitude: 34.7822 } },
  };
  return { actions: [{ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [entry] }] };
}

const parking = (operator: string) => ({
  locationDescription: 'Level -1, space 46. The car is opened and locked inside the car park.',
  parkingAddress: awayFromParking.fullAddressStart,
  parkingImages: [1, 2].map((id) => `${operator}/sandbox/parkings/${id}.svg`),
  locationObj: awayFromParking,
});

const damages = (operator: string): Action => {
  const data = [1, 2, 3].map((id) => ({ imageUrl: `${operator}/sandbox/damages/${id}.svg`, description: 'A dent' }));
  return { type: RideActionTypes.GET_DAMAGES_REPORT_SUCCESS_V2, data, dataWithoutPadningDamages: data };
};

const rentedCar = (operator: string) => ({
  id: CAR,
  licencePlate: '291-14-730',
  start: '2030-05-04T10:30:00',
  end: '2030-05-04T14:00:00',
  isStartFlexiable: true,
  distance: 0.3,
  location: { latitude: 32.0675, longitude: 34.7815, address: 'Stone Street 12, Old Town' },
  meta: {
    manufacturer: 'Nerio',
    modelName: 'E',
    category: 'Electric',
    modelImage: `${operator}/sandbox/vehicles/5.svg`,
  },
  pricing: {
    minimumPrice: '₪16',
    minimumPriceDescription: 'per hour',
    ratePrice: '₪120',
    ratePriceDescription: 'per day',
  },
  pricingDetails: { a2ARates: [{ item1: 'Per hour', item2: '₪16' }] },
});

const rentalOffer = (operator: string) => ({
  id: CAR,
  vehicleid: CAR,
  image: `${operator}/sandbox/vehicles/5.svg`,
  brand: 'Nerio E',
  category: 'Electric',
  days: 4,
  price: '₪336',
});

function searchResult(car: ReturnType<typeof rentedCar>) {
  const { latitude, longitude } = car.location;
  const headerListReasult = {
    category: 'Electric',
    start: car.start,
    end: car.end,
    address: '',
    days: '0',
    hours: '4',
  };
  return {
    type: MapActionTypes.RESULT_SEARCH_A2A,
    headerListReasult,
    resultSearchA2aForList: [car],
    resultSearchA2aForMap: [{ id: 1, latitude, longitude, cars: [car] }],
    region: { latitude, longitude, latitudeDelta: 0.01, longitudeDelta: 0.01 },
  } as Action;
}

/** The scenes of a registration. Its pages open only over the first one, which is for guests. */
function registering({ world }: Operator) {
  const { maya } = people(world);
  const { token: loginToken, refreshToken } = issueTokens(world, maya);
  const customer = { customerToken: maya.token, loginToken, refreshToken };
  const actions = [{ type: OnboardingActionTypes.STORE_CUSTOMER_OBEJCT, customer } as Action];
  const others = ['readMorePlanLong', 'howToSelfieLong', 'takeASelfieLong'].map((name) => `longReg.${name}`);
  const flows = [pages[INVITED], pages[SHORT], pages[LONG]];
  const routes: string[] = [...flows.flatMap((flow) => Object.values(flow)), ...others];
  const sceneOf = (route: string) => ({
    route,
    actions,
    isForGuests: flows.some(({ phone }) => phone === route),
    params: flows.some(({ code }) => code === route) ? { phone: '+972541234567' } : undefined,
  });
  return Object.fromEntries(routes.map((route) => [route.split('.')[1], sceneOf(route)]));
}

/** Scenes for pages that can be opened only by the path from their stack. */
const within = (stack: string, ...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, { route: `${stack}.${name}` }]));

/** The scenes for pages that would show little by themselves. */
function scenes(operator: Operator): Record<string, Scene> {
  const { url, world } = operator;
  const { maya } = people(world);
  const over = reservationsOf(world, maya).find(({ stage }) => stage === 'ended');
  const ended = { reservationId: over?.id, projectId: over?.project, carId: over?.vehicle.id, vType: 1 };
  const booked = reservationsOf(world, maya).find(({ stage }) => stage === 'booked');
  const car = rentedCar(url);
  const period = { start: '2030-05-04 10:00', end: '2030-05-08 10:00' };
  const rental = [
    { type: MidTermActionTypes.SET_SELECTED_HUB, payload: { ...rentalHubs[0], address: 'Pine Street 43, Old Town' } },
    { type: MidTermActionTypes.MT_SEARCH_SUCCESS, payload: { carList: [rentalOffer(url)], dateTime: period } },
    { type: MidTermActionTypes.MT_FETCH_CAR_BY_ID_SUCCESS, payload: car },
  ] as Action[];
  const ending = { actions: [{ type: RideActionTypes.SAVE_LAST_RESERVATION_INFO, lastReservationInfo: ended }] };
  return {
    regionSelection: {
      actions: [{ type: GeneralActionTypes.SHOW_SELECT_YOUR_REGION_POPUP, payload: { show: false, regions } }],
    },
    verifyCodeLogin: {
      actions: [{ type: LoginActionTypes.UPDATE_PHONE_LOGIN_FORMS, phone: '+972501234567' }],
    },
    iamHereA2B: trip(operator, held),
    iamHereMoped: trip(operator, held, 2),
    iamHereScooter: trip(operator, held, 3),
    iamHereBicycle: trip(operator, held, 4),
    iamHereEbike: trip(operator, held, 5),
    parkingInfo: { params: parking(url) },
    unlockVehicle: trip(operator, reached, 5),
    allDamages: { actions: [damages(url)] },
    addDamageDescription: { params: { image: { uri: `${url}/sandbox/damages/1.svg` } } },
    drivingA2B: trip(operator, driven),
    drivingMoped: trip(operator, driven, 2),
    drivingScooter: trip(operator, reached, 3),
    drivingBicycleV2: trip(operator, driven, 4),
    drivingEbike: trip(operator, driven, 5),
    drivingWind: trip(operator, driven, 6),
    parkingSpots: trip(operator, driven),
    iamHereA2A: roundTrip(operator, held),
    drivingA2A: roundTrip(operator, driven, { fuel: 'medium' }),
    endRideA2ACars: roundTrip(operator, driven),
    stopOver: trip(operator, resting),
    endRideA2BCars: trip(operator, driven),
    endRideEbike: trip(operator, driven, 5),
    photoConfirmationMM: { ...trip(operator, driven, 3), params: { image: { uri: `${url}/sandbox/vehicles/1.svg` } } },
    photoExplanation: ending,
    takeVehiclePhoto: ending,
    scratchCard: { params: ended },
    rateTheTrip: { params: ended },
    beforeYouLeave: trip(operator, driven),
    reviewRide: { params: ended },
    planMyTripShowResultMap: { actions: [searchResult(car)] },
    A2aListView: { actions: [searchResult(car)] },
    planMyTripSetLocationOnMap: { from: 'planMyTripSearch' },
    fullPricing: { params: { item: car } },
    preBookingDetailsA2A: { params: { reservationInfo: { car, projectType: 1 } } },
    bookedRideInfo: { params: { reservationId: booked?.id } },
    pastRideInfo: { params: { rideId: over?.id, projectType: over?.project } },
    midTermDates: { actions: rental },
    midTermCarsResult: { actions: rental },
    midTermMapView: { actions: rental },
    licenseDetailsUpdate: scanned,
    licenseDetailsLong: { ...scanned, route: 'longReg.licenseDetailsLong' },
    secondaryRegLicenseDetailsLong: { ...scanned, route: 'secondaryDriverReg.secondaryRegLicenseDetailsLong' },
    AddUserPhoneOTPPage: { params: { phone: '972541234567' } },
    secondaryDriverPreOnboarding: {
      route: 'secondaryDriverReg.secondaryDriverPreOnboarding',
      isForGuests: true,
      params: { customerName: 'Maya+Cohen' },
    },
    ...registering(operator),
    ...within('subToSharingUpgradeFlow', 'STSpinCode', 'STSretypePinCode', 'STSsuccess'),
    ...within('secondaryDriverReg', 'secondaryRegHowToSelfieLong', 'secondaryRegsecondaryRegTakeASelfieLong'),
    webViewPage: { params: { link: `${url}/sandbox/vehicles/1.svg`, title: 'Tavro' } },
  };
}

/** The popups that may open over any screen, with the action that opens each. */
const popups = Object.entries(raised).map(([name, action]) => ({
  file: `popup-${name}`,
  route: 'main',
  actions: [action],
}));

const phonePopup = (status: string) => ({
  file: `popup-phone-${status}`,
  route: 'main',
  actions: [
    { type: DbActionTypes.FINISH_VERIFY_PHONE_FLOW, status },
    { type: DbActionTypes.TOGGLE_VERIFY_PHONE_POPUP, visible: true },
  ],
});

/** Scenes for other states of pages. */
const states = (operator: Operator) => [
  ...['pending', 'finished', 'faild'].map(phonePopup),
  { file: 'drivingA2A-over', route: 'drivingA2A', ...roundTrip(operator, driven, { isOver: true }) },
  { file: 'drivingA2A-empty', route: 'drivingA2A', ...roundTrip(operator, driven, { isOver: true, fuel: 'low' }) },
];

/** Scenes with the cards of two vehicles near the customer. */
const cards = [
  { file: 'card-oneWay', route: 'main', press: CAR },
  { file: 'card-roundTrip', route: 'main', press: 433 },
];

/** All routes with a screen of their own, each once. */
const builtRoutes = (screens: Record<string, Row>): string[] =>
  Object.entries(screens).flatMap(([name, row]) => [
    ...(row.load ? [name] : []),
    ...(row.nest ? builtRoutes(row.nest.screens) : []),
  ]);

/** All that customers can see: every page, its other states, and what lies over it. */
export function everything(operator: Operator): Shot[] {
  const sceneOf = scenes(operator);
  const routes = new Set(builtRoutes(root.screens));
  ['Splash', 'kitGallery'].forEach((route) => routes.delete(route));
  return [
    ...[...routes].map((route) => ({ file: route, route, ...sceneOf[route] })),
    ...states(operator),
    ...cards,
    ...popups,
  ];
}
