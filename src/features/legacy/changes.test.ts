import { scriptedApp } from '../../data/scripted/app';
import { dispatch, GeneralActionTypes, getState } from '../../store';
import { updateUserAvatar } from './account';
import { sendingContactUs } from './contactUs';
import { confirmDamagesReport } from './damageReport';
import { addFavoriteFromFavorites, removeFavoriteFavorites } from './favourites';
import { onPinCodeFullyFill } from './roundTripPin';
import { applyReport } from './sideReport';

const app = scriptedApp();

const PICTURE = '/9j/4AAQSkZJRgABAQ==';
const HOME = {
  latitude: 1,
  longitude: 2,
  fullAddress: 'Elm 3',
  address: 'Elm',
  city: 'Elva',
  country: '',
  number: '3',
};

it.each([
  [
    'that the server takes over counts',
    undefined,
    {
      contact: [true, false],
      added: { title: 'Elm 3', lat: 1, long: 2 },
      removed: false,
      avatar: expect.stringMatching(/^http.+jpg$/),
      damage: [false, true],
      scratch: true,
      pin: [false, false],
    },
  ],
  [
    'whose answer is lost does not',
    'cutAfter',
    {
      contact: [false, true],
      added: undefined,
      removed: true,
      avatar: '',
      damage: [true, false],
      scratch: false,
      pin: [true, false],
    },
  ],
] as const)('a change %s', async (_, kind, outcome) => {
  const [car] = app.cars(1);
  const { id } = app.ride({ customer: app.maya, vehicle: car, stage: 'arrived' });
  await app.enter(app.maya);
  dispatch({ type: GeneralActionTypes.OPEN_FAVORITE_SCREEN_SUCCESS, favorites: [{ id: 1 }] });
  const calls = ['ContactUs', 'AddNewFavorite', 'RemoveFavorite', 'CreateAvatar', 'Approve', 'Create', 'UnLockDoor'];
  if (kind) calls.forEach((call) => app.operator.fail({ call, kind, always: true }));

  await Promise.all([
    dispatch(sendingContactUs('A seat', 'maya@example.com', '0501234567', 'It squeaks')),
    dispatch(addFavoriteFromFavorites(HOME)),
    dispatch(removeFavoriteFavorites(1)),
    dispatch(updateUserAvatar({ data: PICTURE })),
    dispatch(confirmDamagesReport(car.id, 1, id, null, 1)),
  ]);
  const scratch = { side: 1, area: 2, type: 3, description: 'A scratch', image: { base64: PICTURE } };
  const sent = applyReport({ ...scratch, carID: car.id, projectID: 1, reservation: id });
  const isScratchKnown = await sent.then(
    () => true,
    () => false,
  );
  await dispatch(onPinCodeFullyFill(id, 1, { carID: car.id }, app.maya.pin));

  const { contactUs, favorites, editInfo, damagesReport, drivingA2A } = getState();
  expect({
    contact: [contactUs.isSuccess, contactUs.errorSending],
    added: favorites.favorites.find(({ city }) => city === HOME.city),
    removed: favorites.favorites.some((one) => one.id === 1),
    avatar: editInfo.avatarURL,
    damage: [damagesReport.isConnectionError, damagesReport.isJustAfterDamageReport],
    scratch: isScratchKnown,
    pin: [drivingA2A.pinCodeError, drivingA2A.pinCodeLoading],
  }).toMatchObject(outcome);
});
