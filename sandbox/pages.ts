import type { FastifyInstance } from 'fastify';
import type { Language } from './call';
import { regions } from './world/regions';

type Page = Record<Language, [title: string, text: string]>;

const CALL = '<p><a href="tel:+97237001234">03 700 1234</a></p>';

/** What the operator says on web pages of its own; the app shows them in a frame. */
export const pages = {
  contact: {
    en: ['Talk to us', `<p>Day and night, also on holidays.</p>${CALL}`],
    he: ['דברו איתנו', `<p>ביום ובלילה, גם בחגים.</p>${CALL}`],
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
} satisfies Record<string, Page>;

export type PageName = keyof typeof pages;

export const pageAddress = (origin: string, name: PageName, language: Language) =>
  `${origin}/sandbox/pages/${name}/${language}`;

/** The settings that name the pages of what a newcomer agrees to: by region, then by language. */
export function legalSettings(origin: string) {
  const everywhere = (name: PageName) => {
    const languages = Object.keys(pages[name]) as Language[];
    const addresses = Object.fromEntries(languages.map((one) => [one, pageAddress(origin, name, one)]));
    return Object.fromEntries(regions.map(({ id }) => [id, addresses]));
  };
  return { termAndConditions: everywhere('terms'), privacyPolicy: everywhere('privacy') };
}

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
