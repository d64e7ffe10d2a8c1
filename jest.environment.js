const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

/**
 * The phone of a test file. It goes off after the last test, and with it ends what the app had planned for later; else
 * it would go on beneath the next file, and Jest couldn't tell it from a server that somebody left open.
 */
module.exports = class extends PhoneEnvironment {
  plans = new Set();

  constructor(...args) {
    super(...args);
    for (const name of ['setTimeout', 'setInterval']) {
      this.global[name] = new Proxy(this.global[name], {
        apply: (plan, self, details) => {
          const timer = Reflect.apply(plan, self, details);
          this.plans.add(timer);
          return timer;
        },
      });
    }
  }

  async teardown() {
    this.plans.forEach((timer) => clearTimeout(timer));
    await super.teardown();
  }
};
