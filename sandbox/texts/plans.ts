import { words } from './words';

/** Price plans of customers: what they don't allow, and how another one is chosen. */
export const plans = {
  limited_rate_plan_header: { en: 'Your plan', he: 'המסלול שלך', es: 'Tu tarifa' },
  limited_rate_plan_title: {
    en: 'Your plan is for rides that begin now',
    he: 'המסלול שלך מיועד לנסיעות שמתחילות עכשיו',
    es: 'Tu tarifa es para viajes que empiezan ahora',
  },
  limited_rate_plan_title_secondary_driver: {
    en: 'Your plan is for rides that begin now',
    he: 'המסלול שלך מיועד לנסיעות שמתחילות עכשיו',
    es: 'Tu tarifa es para viajes que empiezan ahora',
  },
  limited_rate_plan_description: {
    en: 'With another one you can book ahead, for hours or days.',
    he: 'במסלול אחר אפשר להזמין מראש, לשעות או לימים.',
    es: 'Con otra podrás reservar con antelación, por horas o por días.',
  },
  limited_rate_plan_description_secondary_driver: {
    en: 'Whoever pays for your rides can change it.',
    he: 'מי שמשלם על הנסיעות שלך יכול להחליף אותו.',
    es: 'Quien paga tus viajes puede cambiarla.',
  },
  limited_rate_plan_primary_button: words.seePlans,
  limited_rate_plan_primary_button_secondary_driver: { en: 'All right', he: 'הבנתי', es: 'De acuerdo' },
  limited_rate_plan_secondary_button: { en: 'Not now', he: 'לא עכשיו', es: 'Ahora no' },

  wrong_rate_plan_header: { en: 'Your plan', he: 'המסלול שלך', es: 'Tu tarifa' },
  wrong_rate_plan_header_secondary_driver: { en: 'The plan you drive by', he: 'המסלול שבו נוסעים', es: 'Tu tarifa' },
  wrong_rate_plan_title: {
    en: 'This ride isn’t part of your plan',
    he: 'הנסיעה הזו לא כלולה במסלול שלך',
    es: 'Tu tarifa no incluye este viaje',
  },
  wrong_rate_plan_title_secondary_driver: {
    en: 'This ride isn’t part of your plan',
    he: 'הנסיעה הזו לא כלולה במסלול שלך',
    es: 'Tu tarifa no incluye este viaje',
  },
  wrong_rate_plan_description: {
    en: 'Take another plan, and go on where you are now.',
    he: 'בוחרים מסלול אחר וממשיכים מאותו מקום.',
    es: 'Elige otra tarifa y sigue donde estabas.',
  },
  wrong_rate_plan_description_secondary_driver: {
    en: 'Whoever pays for your rides can change it.',
    he: 'מי שמשלם על הנסיעות שלך יכול להחליף אותו.',
    es: 'Quien paga tus viajes puede cambiarla.',
  },
  wrong_rate_plan_primary_button: words.seePlans,
  wrong_rate_plan_primary_button_secondary_driver: { en: 'All right', he: 'הבנתי', es: 'De acuerdo' },
  wrong_rate_plan_secondary_button: { en: 'Not now', he: 'לא עכשיו', es: 'Ahora no' },

  success_price_plan_popup_title: { en: 'Done!', he: 'זהו!', es: '¡Listo!' },
  success_price_plan_popup_description: {
    en: 'From now on your plan is',
    he: 'מעכשיו המסלול שלך הוא',
    es: 'Desde ahora tu tarifa es',
  },
  success_price_plan_popup_button: { en: 'Go on', he: 'ממשיכים', es: 'Seguir' },
  fail_price_plan_upgrade_popup_title: {
    en: 'Your plan is still the old one',
    he: 'המסלול לא הוחלף',
    es: 'Tu tarifa no ha cambiado',
  },
  fail_price_plan_upgrade_popup_description: {
    en: 'We couldn’t change it just now.',
    he: 'לא הצלחנו להחליף אותו עכשיו.',
    es: 'Ahora mismo no hemos podido cambiarla.',
  },
  fail_price_plan_upgrade_popup_try_again: words.tryAgain,
  fail_price_plan_upgrade_popup_contact: { en: 'Contact us', he: 'יצירת קשר', es: 'Contactar' },
  donwgrade_popup_title: { en: 'Let’s talk first', he: 'קודם נדבר', es: 'Hablemos antes' },
  donwgrade_popup_description: {
    en: 'This plan depends on who drives. We set it up together.',
    he: 'המסלול הזה תלוי במי שנוהג. נסדר אותו יחד.',
    es: 'Esta tarifa depende de quién conduce. La preparamos juntos.',
  },
  donwgrade_popup_accept: { en: 'How it works', he: 'איך זה עובד', es: 'Cómo funciona' },
  donwgrade_popup_decline: { en: 'Not now', he: 'לא עכשיו', es: 'Ahora no' },
};
