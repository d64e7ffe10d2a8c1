/** A text field for sheets, which lifts its sheet above the keyboard. */
export { BottomSheetTextInput as SheetInput } from '@gorhom/bottom-sheet';
