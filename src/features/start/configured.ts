let done: () => void;

/** Fulfilled as soon as this run has a configuration to work with. */
export const configured = new Promise<void>((resolve) => {
  done = resolve;
});

export const setConfigured = () => done();
