/**
 * For questions that overtake each other. Each call puts a new one; what it returns tells whether that still is the
 * newest, so that its answer counts.
 */
export function newestOnly() {
  let newest = 0;
  return () => {
    const own = ++newest;
    return () => own === newest;
  };
}
