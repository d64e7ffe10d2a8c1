/** Phones open screens by touch and by links alone. */
export {};
