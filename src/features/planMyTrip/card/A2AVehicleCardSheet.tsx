import { CardSheet, type CardSheetProps } from '../../vehicleCards/sheets/CardSheet';
import { RoundTripCards } from './RoundTripCards';

interface A2AVehicleCardSheetProps extends CardSheetProps {
  /** With "a2aList" the cars are search results, which are all free. */
  wichScreenCallMe?: string;
}

/** The sheet with the cars of a round-trip station. */
export const A2AVehicleCardSheet = ({ wichScreenCallMe, ...props }: A2AVehicleCardSheetProps) => (
  <CardSheet {...props} event="a2aSliderChange">
    <RoundTripCards isOffer={wichScreenCallMe === 'a2aList'} />
  </CardSheet>
);
