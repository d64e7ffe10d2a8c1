/** How long a card takes to slide in or out. */
export const CARD_SLIDE = 250;
