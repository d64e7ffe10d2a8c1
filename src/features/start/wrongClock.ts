import type { Language } from '../../core/texts';
import { showAlert } from '../../platform/systemAlert';

type Words = [title: string, message: string, button: string];

const texts: Record<string, Words> = {
  en: [
    'Wrong time',
    'Your phone’s clock is wrong, so the app can’t be used right now. Please set it to the right time.',
    'OK',
  ],
  he: [
    'השעה שגויה',
    'השעון בטלפון אינו מכוון, ולכן לא ניתן להשתמש באפליקציה כרגע. צריך לכוון את השעון ולנסות שוב',
    'אישור',
  ],
  es: [
    'Hora incorrecta',
    'El reloj de tu móvil no va en hora, así que ahora no se puede usar la aplicación. Ponlo en hora.',
    'OK',
  ],
} satisfies Record<Language, Words>;

/** Says that the phone's clock is wrong: the server refuses every request then. */
export function tellWrongClock(language: string) {
  const [title, message, text] = texts[language] ?? texts.en;
  showAlert(title, message, [{ text }], { cancelable: true });
}
