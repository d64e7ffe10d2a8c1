import { words } from './words';

export const unlock = {
  unlock_vehicle_scree_title: { en: 'Your PIN', he: 'הקוד שלך', es: 'Tu PIN' },
  unlock_vehicle_scree_subtitle: {
    en: 'The four digits that you chose when you signed up',
    he: 'ארבע הספרות שבחרת בהרשמה',
    es: 'Las cuatro cifras que elegiste al registrarte',
  },
  unlock_vehicle_scree_error: {
    en: 'That’s not your PIN. Please try again.',
    he: 'זה לא הקוד שלך. אפשר לנסות שוב.',
    es: 'Ese no es tu PIN. Inténtalo de nuevo.',
  },
  unlock_vehicle_scree_forgot: { en: 'Forgot it?', he: 'שכחת?', es: '¿Lo has olvidado?' },
  unlock_vehicle_scree_contact: { en: 'Call us', he: 'להתקשר אלינו', es: 'Llámanos' },
  driving_unlock_doors: words.unlockDoors,
};
