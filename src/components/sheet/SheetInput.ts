/** A field in a sheet, which stays above the keyboard. */
export { BottomSheetTextInput as SheetInput } from '@gorhom/bottom-sheet';
