import { hp } from '../../core/sizes';

export const CARD_HEIGHT = hp(55);

/** A round-trip card that still asks for the times. */
export const CARD_WITH_FORM_HEIGHT = 540;
