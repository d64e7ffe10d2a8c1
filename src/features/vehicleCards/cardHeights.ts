import { hp } from '../../core/sizes';

export const CARD_HEIGHT = hp(55);

/** A round-trip card that still asks for the times. */
export const CARD_WITH_FORM_HEIGHT = Math.min(540, hp(76));

/** One with the offered times, all of which stand above the button on low phones too. */
export const OFFER_HEIGHT = Math.max(CARD_HEIGHT, 390);
