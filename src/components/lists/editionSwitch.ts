/** Every edition has the new design. */
export const isEurope = () => true;

/** Returns the value for the new design, as every edition has it. */
export const displayFeatureByOperator = <New, Old>(newDesign: New, oldDesign: Old): New | Old =>
  isEurope() ? newDesign : oldDesign;
