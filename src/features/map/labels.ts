import { labelsWith } from '../../components';

/** What a screen reader says about pictures without a text in the configuration. */
export const useLabels = labelsWith({
  a2aCar: { en: 'Cars for round trips', he: 'רכבים להלוך ושוב', es: 'Coches de ida y vuelta' },
  a2bCar: { en: 'Cars for one-way trips', he: 'רכבים לנסיעה בכיוון אחד', es: 'Coches de solo ida' },
  bike: { en: 'Bicycles', he: 'אופניים', es: 'Bicicletas' },
  center: { en: 'Where I am', he: 'המיקום שלי', es: 'Mi ubicación' },
  cluster: { en: 'vehicles', he: 'כלי רכב', es: 'vehículos' },
  credit: { en: 'Your credit', he: 'היתרה שלך', es: 'Tu saldo' },
  help: { en: 'Help', he: 'עזרה', es: 'Ayuda' },
  hub: { en: 'Car rental', he: 'השכרת רכב', es: 'Alquiler de coches' },
  menu: { en: 'Menu', he: 'תפריט', es: 'Menú' },
  moped: { en: 'Mopeds', he: 'קטנועים', es: 'Motos' },
  news: { en: 'New', he: 'חדש', es: 'Nuevo' },
  oneWayCar: { en: 'Car for a one-way trip', he: 'רכב לנסיעה בכיוון אחד', es: 'Coche de solo ida' },
  oneMoped: { en: 'Moped', he: 'קטנוע', es: 'Moto' },
  oneScooter: { en: 'Scooter', he: 'קורקינט', es: 'Patinete' },
  parking: { en: 'Parking', he: 'חניה', es: 'Aparcamiento' },
  parkings: { en: 'Show parking', he: 'הצגת חניות', es: 'Ver aparcamientos' },
  radar: { en: 'Look out for a car', he: 'חיפוש רכב שיתפנה', es: 'Buscar un coche libre' },
  radarActive: { en: 'Looking out for a car', he: 'מחפשים לך רכב', es: 'Buscando un coche' },
  scan: { en: 'Scan a vehicle', he: 'סריקת כלי רכב', es: 'Escanear un vehículo' },
  scooter: { en: 'Scooters', he: 'קורקינטים', es: 'Patinetes' },
});
