let done: () => void;

/** Resolves when this run of the app has a configuration. */
export const configured = new Promise<void>((resolve) => {
  done = resolve;
});

export const setConfigured = () => done();
