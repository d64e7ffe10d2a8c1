// State of the first generation of screens: no screen shows it, but its actions keep their answers.
export * from './bicycles';
export * from './bleObject';
export * from './damageReport';
export * from './reservedCar';
export * from './slidingCard';
