import type { Language } from './texts';

/** Told when the configuration, which has the other texts, may not have come yet. */
const texts = {
  en: {
    startTitle: 'sorry there is no internet connection.',
    startMessage: 'please connect and try again.',
    title: 'No internet connection',
    message: 'Please connect and try again.',
    alertTitle: 'No Internet Connection',
    alertMessage: 'Sorry, there is no internet connection. Please connect and try again.',
    reload: 'Reload the app',
    again: 'Try again',
    cancel: 'Cancel',
  },
  he: {
    startTitle: 'אין חיבור לאינטרנט.',
    startMessage: 'צריך להתחבר ולנסות שוב.',
    title: 'אין חיבור לאינטרנט',
    message: 'צריך להתחבר ולנסות שוב.',
    alertTitle: 'אין חיבור לאינטרנט',
    alertMessage: 'אין כרגע חיבור לאינטרנט. צריך להתחבר ולנסות שוב.',
    reload: 'טעינה מחדש',
    again: 'ניסיון נוסף',
    cancel: 'ביטול',
  },
  es: {
    startTitle: 'No hay conexión a internet.',
    startMessage: 'Conéctate e inténtalo de nuevo.',
    title: 'No hay conexión a internet',
    message: 'Conéctate e inténtalo de nuevo.',
    alertTitle: 'Sin conexión a internet',
    alertMessage: 'No hay conexión a internet. Conéctate e inténtalo de nuevo.',
    reload: 'Recargar la aplicación',
    again: 'Reintentar',
    cancel: 'Cancelar',
  },
} satisfies Record<Language, object>;

let language: Language = 'en';

/** Set once at the start from the stored language. */
export function setMessageLanguage(selected?: string | null) {
  language = selected && selected in texts ? (selected as Language) : 'en';
}

export const messageLanguage = () => language;

/** What a customer reads when the phone is offline. */
export const noInternet = () => texts[language];
