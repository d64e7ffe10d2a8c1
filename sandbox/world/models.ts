export type Shape = 'hatch' | 'saloon' | 'van' | 'moped' | 'scooter' | 'bicycle';

export interface Model {
  id: number;
  manufacturer: string;
  name: string;
  category: number;
  fuel: 1 | 2 | 3;
  /** How many kilometres the vehicle goes with a full tank or battery. */
  range: number;
  options: number[];
  shape: Shape;
  colour: string;
  /** The prices: by the minute for one-way rides; by the hour, the day and the kilometre for round trips. */
  price: { minute: number; minimum: number; hour: number; day: number; kilometre: number };
}

const car = { minute: 1.7, minimum: 15, hour: 16, day: 120, kilometre: 1.9 };

export const models: Model[] = [
  { id: 1, manufacturer: 'Lumo', name: 'One', category: 1, fuel: 1, range: 520, options: [1, 2], shape: 'hatch', colour: '#e8ebf2', price: car },
  { id: 2, manufacturer: 'Lumo', name: 'Cargo', category: 5, fuel: 1, range: 610, options: [2, 5], shape: 'van', colour: '#f4f5f8', price: { ...car, hour: 24, day: 190 } },
  { id: 3, manufacturer: 'Corva', name: 'City', category: 2, fuel: 3, range: 780, options: [1, 2, 4], shape: 'hatch', colour: '#ff5a8a', price: car },
  { id: 4, manufacturer: 'Corva', name: 'Family', category: 3, fuel: 3, range: 820, options: [1, 2, 3, 5], shape: 'saloon', colour: '#5b7fd4', price: { ...car, hour: 20, day: 155 } },
  { id: 5, manufacturer: 'Nerio', name: 'E', category: 4, fuel: 2, range: 340, options: [1, 2, 4], shape: 'hatch', colour: '#3dc5a8', price: { ...car, minute: 1.9 } },
  { id: 6, manufacturer: 'Pelto', name: 'Tour', category: 3, fuel: 1, range: 700, options: [1, 2, 5], shape: 'saloon', colour: '#8d93a6', price: { ...car, hour: 19, day: 149 } },
  { id: 21, manufacturer: 'Zuma', name: '50', category: 6, fuel: 2, range: 90, options: [], shape: 'moped', colour: '#9100e9', price: { ...car, minute: 1.2, minimum: 9 } },
  { id: 31, manufacturer: 'Skipp', name: 'S2', category: 6, fuel: 2, range: 35, options: [], shape: 'scooter', colour: '#ffc140', price: { ...car, minute: 0.7, minimum: 5 } },
  { id: 41, manufacturer: 'Velia', name: 'Town', category: 6, fuel: 2, range: 999, options: [], shape: 'bicycle', colour: '#338bf1', price: { ...car, minute: 0.3, minimum: 4 } },
  { id: 51, manufacturer: 'Velia', name: 'Volt', category: 6, fuel: 2, range: 60, options: [], shape: 'bicycle', colour: '#ff2a7f', price: { ...car, minute: 0.6, minimum: 6 } },
  { id: 61, manufacturer: 'Brisa', name: 'Wind', category: 6, fuel: 2, range: 40, options: [], shape: 'scooter', colour: '#19b5a5', price: { ...car, minute: 0.7, minimum: 5 } },
  { id: 71, manufacturer: 'Zuma', name: '70', category: 6, fuel: 2, range: 80, options: [], shape: 'moped', colour: '#e3425b', price: { ...car, minute: 1.2, minimum: 9 } },
  { id: 81, manufacturer: 'Zuma', name: '80', category: 6, fuel: 2, range: 90, options: [], shape: 'moped', colour: '#2f6fd0', price: { ...car, minute: 1.3, minimum: 9 } },
  { id: 91, manufacturer: 'Zuma', name: '90', category: 6, fuel: 2, range: 100, options: [], shape: 'moped', colour: '#4a4f63', price: { ...car, minute: 1.4, minimum: 9 } },
];

export const modelOf = (id: number) => models.find((one) => one.id === id);

/** A day of a long rental costs this part of a single day. */
const LONG_RENTAL = 0.7;

/** A model at the price of cars that are rented for days and weeks. */
export const rentedOut = (model: Model): Model => ({
  ...model,
  price: { ...model.price, day: Math.round(model.price.day * LONG_RENTAL) },
});
