import { act, fireEvent, screen } from '@testing-library/react-native';

import { Actions } from '../../navigation/service';
import { scripted } from '../../platform/scripted';
import { TripFlowActionTypes } from '../../store';
import { draw } from '../testing';
import { IntentChooser } from './IntentChooser';
import { onShouldStartLoadWithRequest } from './linkFilter';
import { UnAuthoriezedCameraScreen } from './UnAuthoriezedCameraScreen';
import { WebFrame } from './WebFrame';
import WebViewPage from './WebViewPage';

beforeEach(() => scripted.reset());

it('hands places, phone numbers and mail to the phone’s own applications', () => {
  IntentChooser.Navigation(32.1, '34.8', 'Bay & Pier #12');
  IntentChooser.NavigationWithoutLocation();
  IntentChooser.Dialer('*1234');
  expect(
    [
      'https://tavro.example/',
      'mailto:a@b.example',
      'tel:1234',
      'intent://pay?id=7#Intent;package=a.bank;scheme=bank;end',
    ].map((url) => onShouldStartLoadWithRequest({ url })),
  ).toEqual([true, false, false, false]);
  expect(scripted.opened).toEqual([
    expect.stringMatching(
      /^https:\/\/[^/]+\/maps\/search\/\?api=1&query=32\.1,34\.8&query_place_id=Bay%20%26%20Pier%20%2312$/,
    ),
    'geo:0,0',
    'tel:*1234',
    'mailto:a@b.example',
    'tel:1234',
    'bank://pay?id=7',
  ]);
});

it.each([
  ['https://tavro.example/terms.pdf', /embedded=true&url=https:\/\/tavro\.example\/terms\.pdf$/],
  ['https://tavro.example/terms.PDF', /^https:\/\/tavro\.example\/terms\.PDF$/],
  [undefined, /^about:blank$/],
])('shows %s inside the app until the customer goes back', (link, address) => {
  const onBackPressed = jest.fn();
  const stop = jest.fn();
  draw(<WebViewPage params={{ link, onBackPressed, trace: { stop } }} />);
  expect(screen.getByTestId('webPage').props.source.uri).toMatch(address);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect([onBackPressed.mock.calls.length, stop.mock.calls.length]).toEqual([1, 1]);
});

it('hears of a bank’s page that leads back to the app, or to the bank’s own', () => {
  const heard = jest.fn();
  draw(<WebFrame address="https://bank.example/" onLoadEnd={heard} onReturn={() => heard('back')} />);
  const { onShouldStartLoadWithRequest: mayLoad, originWhitelist } = screen.getByTestId('webPage').props;
  const links = ['https://bank.example/2', 'tavro://', 'quarvel://tabBar/addCreditCard', 'bank://pay'];
  expect(links.map((url) => mayLoad({ url }))).toEqual([true, false, false, false]);
  expect([originWhitelist, heard.mock.calls, scripted.opened]).toEqual([['*'], [['back'], ['back']], ['bank://pay']]);
});

it('hears when all of a page is there: Android may tell of its end before', () => {
  const heard = jest.fn();
  draw(<WebFrame address="https://tavro.example/" onLoadEnd={heard} />);
  const { onLoadEnd, onLoadProgress } = screen.getByTestId('webPage').props;
  onLoadEnd({ nativeEvent: { loading: true, title: 'Questions' } });
  for (const progress of [0.9, 1]) onLoadProgress({ nativeEvent: { progress } });
  expect(heard.mock.calls).toEqual([[true], [false]]);
});

it('offers another try where a page can’t be loaded', () => {
  const heard = jest.fn();
  draw(<WebFrame address="https://tavro.example/" onLoadEnd={heard} />);
  const { renderError } = screen.getByTestId('webPage').props;
  draw(renderError());
  fireEvent.press(screen.getByText('Try again'));
  expect(heard.mock.calls).toEqual([[true]]);
});

it('leads from a camera that may not be used to the settings or on with the ride', () => {
  const opened: unknown[] = [];
  const watch = jest.spyOn(Actions, 'navigateTo').mockImplementation((...route) => {
    opened.push(route);
  });
  const translations = { camera_not_authorized: 'No camera', open_settings: 'Open settings' };
  const { store } = draw(<UnAuthoriezedCameraScreen endRide />, { translations });
  fireEvent.press(screen.getByText('Open settings'));
  expect(scripted.opened).toEqual(['settings']);

  const back = () => fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  back();
  act(() => {
    store.dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [{ reservationId: 7, projectId: 5 }] });
  });
  back();
  watch.mockRestore();
  expect(opened).toEqual([
    ['rateTheTrip', { reservationId: undefined, projectId: undefined }],
    ['rateTheTrip', { reservationId: 7, projectId: 5 }],
  ]);
});
