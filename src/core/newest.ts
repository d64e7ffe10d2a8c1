/**
 * For questions that overtake each other. Call it for each question: the function that it returns tells whether this
 * question is still the newest, so that its answer counts.
 */
export function newestOnly() {
  let newest = 0;
  return () => {
    const own = ++newest;
    return () => own === newest;
  };
}
