/** The new design is the one of every edition. */
export const isEurope = () => true;

/** Chooses between the new design's value and the old one's. */
export const displayFeatureByOperator = <New, Old>(newDesign: New, oldDesign: Old): New | Old =>
  isEurope() ? newDesign : oldDesign;
