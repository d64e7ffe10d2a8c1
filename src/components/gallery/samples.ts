import type { Language } from '../../core/texts';
import { useLanguage } from '../text/useLanguage';

const en = {
  title: 'All the pieces',
  texts: 'Texts',
  buttons: 'Buttons',
  popups: 'Popups and messages',
  lists: 'Lists',
  inputs: 'Fields',
  banners: 'Banners and times',
  loading: 'Loading',
  shapes: 'Cards and icons',
  screens: 'Ways out of the app',
  car: 'Blue city car',
  street: '12 Harbour Street',
  status: 'Booked for today',
  canceled: 'canceled',
  reserve: 'Reserve',
  notNow: 'Not now',
  question: 'Reserve this car?',
  kept: 'The car waits for you for twenty minutes. You can cancel at any moment.',
  bold: 'It stands <b> 80 metres </b> from here.',
  readMore: 'How it works',
  search: 'Where to?',
  apply: 'Apply',
  note: 'What should we know?',
  done: 'The car is yours',
  failed: 'That did not work',
  time: 'Time left',
  open: 'Open',
};

type Samples = typeof en;

const he: Samples = {
  title: 'כל החלקים',
  texts: 'טקסטים',
  buttons: 'כפתורים',
  popups: 'חלונות והודעות',
  lists: 'רשימות',
  inputs: 'שדות',
  banners: 'פסים וזמנים',
  loading: 'טעינה',
  shapes: 'כרטיסים וסמלים',
  screens: 'היציאות מהאפליקציה',
  car: 'רכב עירוני כחול',
  street: 'רחוב הנמל 12',
  status: 'הוזמן להיום',
  canceled: 'בוטל',
  reserve: 'להזמין',
  notNow: 'לא עכשיו',
  question: 'להזמין את הרכב הזה?',
  kept: 'הרכב ממתין לך עשרים דקות. אפשר לבטל בכל רגע.',
  bold: 'הוא עומד במרחק <b> 80 מטר </b> מכאן.',
  readMore: 'איך זה עובד',
  search: 'לאן?',
  apply: 'אישור',
  note: 'מה כדאי שנדע?',
  done: 'הרכב שלך',
  failed: 'זה לא הצליח',
  time: 'הזמן שנותר',
  open: 'לפתוח',
};

const es: Samples = {
  title: 'Todas las piezas',
  texts: 'Textos',
  buttons: 'Botones',
  popups: 'Ventanas y mensajes',
  lists: 'Listas',
  inputs: 'Campos',
  banners: 'Avisos y tiempos',
  loading: 'Carga',
  shapes: 'Tarjetas e iconos',
  screens: 'Salidas de la aplicación',
  car: 'Coche urbano azul',
  street: 'Calle del Puerto, 12',
  status: 'Reservado para hoy',
  canceled: 'cancelado',
  reserve: 'Reservar',
  notNow: 'Ahora no',
  question: '¿Reservar este coche?',
  kept: 'El coche te espera veinte minutos. Puedes cancelar en cualquier momento.',
  bold: 'Está a <b> 80 metros </b> de aquí.',
  readMore: 'Cómo funciona',
  search: '¿Adónde?',
  apply: 'Aplicar',
  note: '¿Qué debemos saber?',
  done: 'El coche es tuyo',
  failed: 'No ha funcionado',
  time: 'Tiempo restante',
  open: 'Abrir',
};

const samples: Record<string, Samples> = { en, he, es } satisfies Record<Language, Samples>;

export function useSamples() {
  const language = useLanguage() ?? 'en';
  return { ...(samples[language] ?? en), language, isHebrew: language === 'he' };
}
