/** A vehicle card over the map. */
export interface CardSheetHandle {
  expand(index?: number): void;
  collapse(): void;
}
