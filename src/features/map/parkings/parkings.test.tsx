import { fireEvent, screen } from '@testing-library/react-native';

import { texts } from '../../../../sandbox/texts';
import { draw } from '../../../components/testing';
import { scripted } from '../../../platform/scripted';
import type { FlowState } from '../../../store';
import { ParkingBottomSlide } from './ParkingBottomSlide';

it('names the parking of a ride by its vehicle, and leads there', () => {
  const ride = { vType: 3 } as FlowState;
  const spot = { id: 1, latitude: 32.06, longitude: 34.78, modality: 4, address: 'Maple Street' };
  const translations = texts.he;
  const { rerender } = draw(<ParkingBottomSlide a2bState={ride} />, { language: 'he', translations });
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<ParkingBottomSlide a2bState={ride} selectedMarker={spot} />);
  expect(screen.getByText('חניית קורקינט')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button'));
  expect(scripted.opened).toEqual([expect.stringContaining('32.06')]);
});
