import { words } from './words';

export const radar = {
  set_radar_header_text: { en: 'Radar', he: 'רדאר', es: 'Radar' },
  active_radar_header_text: { en: 'Your radar is on', he: 'הרדאר פועל', es: 'Tu radar está activo' },
  set_radar_timer_text: {
    en: 'We search for 60 minutes and tell you when a car gets free',
    he: 'נחפש במשך 60 דקות ונעדכן כשיתפנה רכב',
    es: 'Buscamos durante 60 minutos y te avisamos si queda un coche libre',
  },
  active_radar_timer_text: { en: 'Searching until', he: 'מחפשים עד', es: 'Buscando hasta las' },
  search_radius_location_text: { en: 'Around', he: 'סביב', es: 'Cerca de' },
  search_radius_title_text: { en: 'How far would you walk?', he: 'כמה רחוק ללכת?', es: '¿Cuánto caminarías?' },
  radar_start_search_text: { en: 'Start searching', he: 'התחלת חיפוש', es: 'Empezar a buscar' },
  radar_cancel_search_text: { en: 'Stop searching', he: 'עצירת החיפוש', es: 'Dejar de buscar' },
  radar_error_msg_text1: { en: 'That didn’t work', he: 'זה לא הצליח', es: 'No ha funcionado' },
  radar_error_msg_text2: {
    en: 'Please try again in a moment',
    he: 'אפשר לנסות שוב בעוד רגע',
    es: 'Inténtalo de nuevo en un momento',
  },
  radar_is_active_title: { en: 'Your radar is on', he: 'הרדאר פועל', es: 'Tu radar está activo' },
  radar_is_active_desc: {
    en: 'We’ll tell you as soon as a car gets free',
    he: 'נעדכן ברגע שיתפנה רכב',
    es: 'Te avisamos en cuanto quede un coche libre',
  },
  push_notofication_request_title: { en: 'May we call you?', he: 'אפשר לעדכן אותך?', es: '¿Podemos avisarte?' },
  push_notofication_request_text: {
    en: 'Allow notifications, so that you hear when a car gets free.',
    he: 'צריך לאשר התראות כדי לדעת מתי מתפנה רכב.',
    es: 'Permite las notificaciones para saber cuándo queda un coche libre.',
  },
  push_notofication_request_accept: { en: 'Open settings', he: 'להגדרות', es: 'Abrir ajustes' },
  push_notofication_request_cancel: { en: 'Not now', he: 'לא עכשיו', es: 'Ahora no' },
  radar_match_popup_text: { en: 'We found a car!', he: 'מצאנו רכב!', es: '¡Hemos encontrado un coche!' },
  radar_match_popup_desc: {
    en: 'It has just become free near you.',
    he: 'הוא התפנה ממש עכשיו, קרוב אליך.',
    es: 'Acaba de quedar libre cerca de ti.',
  },
  radar_match_popup_approve: { en: 'Show me', he: 'להראות לי', es: 'Ver' },
  radar_no_match_popup_text: { en: 'No car this time', he: 'הפעם לא נמצא רכב', es: 'Esta vez no hubo suerte' },
  radar_no_match_popup_desc: {
    en: 'Nothing got free near you. Shall we go on searching?',
    he: 'לא התפנה רכב בסביבה. להמשיך לחפש?',
    es: 'No ha quedado nada libre cerca. ¿Seguimos buscando?',
  },
  radar_no_match_popup_approve: { en: 'Search again', he: 'חיפוש נוסף', es: 'Buscar otra vez' },
  radar_notavailable_popup_text: words.somebodyFaster,
  radar_notavailable_popup_desc: {
    en: 'The car we found is taken. Shall we look for another one?',
    he: 'הרכב שמצאנו כבר תפוס. לחפש אחר?',
    es: 'El coche que encontramos ya está ocupado. ¿Buscamos otro?',
  },
  radar_notavailable_popup_approve: { en: 'Search again', he: 'חיפוש נוסף', es: 'Buscar otra vez' },
  radar_notavailable_ride_active_popup_text: {
    en: 'You already have a car',
    he: 'כבר יש לך רכב',
    es: 'Ya tienes un coche',
  },
  radar_notavailable_ride_active_popup_desc: {
    en: 'The radar is for those who look for one. End your ride first.',
    he: 'הרדאר מיועד למי שמחפש רכב. קודם מסיימים את הנסיעה.',
    es: 'El radar es para quien busca uno. Termina antes tu viaje.',
  },
  radar_notavailable_ride_active_popup_approve: { en: 'Got it', he: 'הבנתי', es: 'Entendido' },
};
