import type { FastifyInstance } from 'fastify';
import type { Language } from './call';
import { regions } from './world/regions';

type Page = Record<Language, [title: string, text: string]>;

const CALL = '<p><a dir="ltr" href="tel:+97237001234">03 700 1234</a></p>';

/** The operator's own web pages, which the app shows in a frame. */
export const pages = {
  contact: {
    en: ['Talk to us', `<p>Day and night, also on holidays.</p>${CALL}`],
    he: ['נשמח לדבר', `<p>ביום ובלילה, גם בחגים.</p>${CALL}`],
    es: ['Habla con nosotros', `<p>De día y de noche, también en festivos.</p>${CALL}`],
  },
  faq: {
    en: ['Questions', '<h2>Who pays for fuel?</h2><p>We do. The card is in the glove compartment.</p>'],
    he: ['שאלות', '<h2>מי משלם על הדלק?</h2><p>אנחנו. הכרטיס בתא הכפפות.</p>'],
    es: ['Preguntas', '<h2>¿Quién paga el combustible?</h2><p>Nosotros. La tarjeta está en la guantera.</p>'],
  },
  about: {
    en: ['About us', '<p>One town, a hundred vehicles, and a harbour where they all end up in the evening.</p>'],
    he: ['מי אנחנו', '<p>עיר אחת, מאה כלי רכב, ונמל שאליו כולם מגיעים בערב.</p>'],
    es: ['Quiénes somos', '<p>Una ciudad, cien vehículos y un puerto donde todos acaban por la tarde.</p>'],
  },
  accident: {
    en: ['An accident?', `<p>Stay where you are, switch on the hazard lights, and call us.</p>${CALL}`],
    he: ['תאונה?', `<p>להישאר במקום, להדליק אורות חירום ולהתקשר אלינו.</p>${CALL}`],
    es: ['¿Un accidente?', `<p>Quédate donde estás, enciende las luces de emergencia y llámanos.</p>${CALL}`],
  },
  terms: {
    en: ['Terms of use', '<p>Drive carefully, park where it is allowed, and leave no sand on the seats.</p>'],
    he: ['תנאי שימוש', '<p>לנהוג בזהירות, לחנות במקום מותר, ולא להשאיר חול על המושבים.</p>'],
    es: ['Condiciones de uso', '<p>Conduce con cuidado, aparca donde se pueda y no dejes arena en los asientos.</p>'],
  },
  privacy: {
    en: ['Privacy policy', '<p>We know where our vehicles are, and tell nobody who drove them.</p>'],
    he: ['מדיניות פרטיות', '<p>אנחנו יודעים איפה כלי הרכב שלנו, ולא מספרים לאיש מי נהג בהם.</p>'],
    es: [
      'Política de privacidad',
      '<p>Sabemos dónde están nuestros vehículos y no contamos a nadie quién los conduce.</p>',
    ],
  },
  rideCard: {
    en: ['Your ride card', '<p>Every ride that you end fills a circle. When all are full, the next ride is free.</p>'],
    he: ['כרטיסיית הנסיעות', '<p>כל נסיעה שמסתיימת ממלאת עיגול. כשכולם מלאים, הנסיעה הבאה חינם.</p>'],
    es: [
      'Tu tarjeta de viajes',
      '<p>Cada viaje que terminas llena un círculo. Cuando estén todos llenos, el próximo es gratis.</p>',
    ],
  },
  friends: {
    en: [
      'A gift for two',
      '<p>Your friend types your code beside the coupons, and has credit for the first rides.</p>',
    ],
    he: ['מתנה לשניים', '<p>החבר מקליד את הקוד שלך ליד הקופונים, ומקבל קרדיט לנסיעות הראשונות.</p>'],
    es: [
      'Un regalo para dos',
      '<p>Tu amigo escribe tu código donde los cupones y tiene saldo para sus primeros viajes.</p>',
    ],
  },
  packages: {
    en: [
      'Credit packages',
      '<p>The credit is there at once, and good for a year. What is left of it then is gone.</p>',
    ],
    he: ['חבילות קרדיט', '<p>הקרדיט נכנס מיד, ותקף לשנה. מה שנשאר אחריה נמחק.</p>'],
    es: ['Paquetes de saldo', '<p>El saldo llega enseguida y vale un año. Lo que quede después se pierde.</p>'],
  },
  plans: {
    en: ['Another plan', `<p>Some plans begin with a talk: we look at who drives, and how far.</p>${CALL}`],
    he: ['מסלול אחר', `<p>יש מסלולים שמתחילים בשיחה: בודקים מי נוהג, ולאן.</p>${CALL}`],
    es: ['Otra tarifa', `<p>Algunas tarifas empiezan hablando: vemos quién conduce y hasta dónde.</p>${CALL}`],
  },
  cover: {
    en: [
      'Cover by the month',
      '<p>Scratches, dents and broken mirrors on all your rides. Not: tyres, and the other car.</p>',
    ],
    he: ['כיסוי חודשי', '<p>שריטות, מכות ומראות שבורות בכל הנסיעות. לא מכסה צמיגים ולא את הרכב השני.</p>'],
    es: [
      'Cobertura mensual',
      '<p>Arañazos, abolladuras y retrovisores rotos en todos tus viajes. No: neumáticos ni el otro coche.</p>',
    ],
  },
} satisfies Record<string, Page>;

export type PageName = keyof typeof pages;

export const pageAddress = (origin: string, name: PageName, language: Language) =>
  `${origin}/sandbox/pages/${name}/${language}`;

/** The settings that name pages: by region, then by language, or by language alone. */
export function pageSettings(origin: string) {
  const inLanguages = (name: PageName) => {
    const languages = Object.keys(pages[name]) as Language[];
    return Object.fromEntries(languages.map((one) => [one, pageAddress(origin, name, one)]));
  };
  const everywhere = (name: PageName) => {
    const addresses = inLanguages(name);
    return Object.fromEntries(regions.map(({ id }) => [id, addresses]));
  };
  return {
    termAndConditions: everywhere('terms'),
    privacyPolicy: everywhere('privacy'),
    changePlanLink: everywhere('plans'),
    dynamicScreenByRegion: { contactUs: everywhere('contact'), faq: everywhere('faq'), aboutUs: everywhere('about') },
    accidentReportObj: inLanguages('accident'),
    howItWorksLinks: everywhere('friends'),
    howItWorksPunchCard: inLanguages('rideCard'),
  };
}

/** The texts that name pages. */
export const pageTexts = (origin: string, language: Language) => ({
  packages_terms_conditions_link: pageAddress(origin, 'packages', language),
  braze_package_terms_conditions_link: pageAddress(origin, 'packages', language),
  monthly_waiver_offer_webview_link: pageAddress(origin, 'cover', language),
  monthly_waiver_covered_webview_link: pageAddress(origin, 'cover', language),
});

export function addPages(app: FastifyInstance) {
  app.get<{ Params: { name: string; language: string } }>('/sandbox/pages/:name/:language', ({ params }, reply) => {
    const found = (pages as Record<string, Page>)[params.name]?.[params.language as Language];
    if (!found) return reply.callNotFound();
    const [title, text] = found;
    const direction = params.language === 'he' ? 'rtl' : 'ltr';
    return reply
      .type('text/html')
      .send(
        `<!doctype html><html lang="${params.language}" dir="${direction}"><meta charset="utf-8">` +
          `<meta name="viewport" content="width=device-width"><title>${title}</title>` +
          `<style>body{font:17px/1.5 sans-serif;color:#1f1f68;margin:1.5em}</style><h1>${title}</h1>${text}</html>`,
      );
  });
}
