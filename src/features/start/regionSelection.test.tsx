import { act, fireEvent, screen } from '@testing-library/react-native';

import { draw } from '../../components/testing';
import { http } from '../../data';
import { GeneralActionTypes } from '../../store';
import RegionSelection from './screens/RegionSelection';

it('opens the map on the chosen region, even when the phone has just said that it has no position', async () => {
  jest.spyOn(http, 'get').mockRejectedValue(new Error('offline'));
  const { store } = draw(<RegionSelection />);
  const regions = [
    { id: 7, name: 'North', latitude: 32.1, longitude: 34.8 },
    { id: 8, name: 'South', latitude: 32.0, longitude: 34.7 },
  ];
  act(() => {
    store.dispatch({ type: GeneralActionTypes.SHOW_SELECT_YOUR_REGION_POPUP, payload: { show: true, regions } });
    store.dispatch({ type: GeneralActionTypes.GET_DEVICE_LOCATION_ERROR });
  });
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'South' })));
  const { location, mainReducer } = store.getState();
  expect([location.userLat, location.userLng, mainReducer.selectedRegion]).toEqual([32.0, 34.7, 8]);
});
