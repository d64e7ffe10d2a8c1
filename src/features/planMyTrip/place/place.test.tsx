import { draw } from '../../../components/testing';
import { AddressRepository } from '../../../data';
import { scriptedApp } from '../../../data/scripted/app';
import { dispatch, getState } from '../../../store';
import SearchLocationForMap from '../screens/SearchLocationForMap';
import { addressSelected } from './placeActions';
import { PlaceField } from './PlaceField';

const app = scriptedApp();
const callback = jest.fn();

it.each([
  ['the search form', <PlaceField key="form" />, undefined],
  ['the page that looks for a parking', <SearchLocationForMap key="page" />, callback],
])('an address that is found late leads nobody there who has left %s', async (_page, page, found) => {
  const [place] = await AddressRepository.getAddressList('Lime Lane');
  const { unmount } = draw(page, app);
  app.operator.fail({ call: 'GetLocationBy', kind: 'delay', milliseconds: 50 });
  const isFound = dispatch(addressSelected(place, found));
  unmount();
  await isFound;
  expect(getState().v2planMyTripReducer.searchedLocation).toBeNull();
  expect(callback).not.toHaveBeenCalled();
});
