import { RoundTripCards } from '../RoundTripCards';
import { CardSheet, type CardSheetProps } from './CardSheet';

/** The sheet with the cars of a round-trip station. */
export const A2AVehicleCardSheet = (props: CardSheetProps) => (
  <CardSheet {...props} event="a2aSliderChange">
    <RoundTripCards />
  </CardSheet>
);
