// State of the first generation of screens: no screen shows it, but its actions keep their answers.
export * from './bicycles';
export * from './bleObject';
export * from './carsList';
export * from './contactUs';
export * from './damageReport';
export * from './faq';
export * from './favorites';
export * from './registration';
export * from './reservedCar';
export * from './slidingCard';
