import type { FastifyInstance } from 'fastify';
import type { Language } from './call';
import { regions } from './world/regions';

const TITLES: Record<string, Record<Language, string>> = {
  terms: { en: 'Terms and conditions', he: 'תנאי שימוש', es: 'Términos y condiciones' },
  privacy: { en: 'Privacy policy', he: 'מדיניות פרטיות', es: 'Política de privacidad' },
};
const BODY: Record<Language, string> = {
  en: 'Drive with care, park where the map allows it, and leave the car as you would like to find it.',
  he: 'נוהגים בזהירות, חונים איפה שהמפה מרשה, ומשאירים את הרכב כמו שהייתם רוצים למצוא אותו.',
  es: 'Conduce con cuidado, aparca donde el mapa lo permita y deja el coche como te gustaría encontrarlo.',
};

const inLanguages = (address: string) =>
  Object.fromEntries(Object.keys(BODY).map((language) => [language, `${address}/${language}`]));

/** The settings that name these pages: by region, then by language. */
export function legalSettings(origin: string) {
  const pages = (name: string) =>
    Object.fromEntries(regions.map(({ id }) => [id, inLanguages(`${origin}/sandbox/legal/${name}`)]));
  return { termAndConditions: pages('terms'), privacyPolicy: pages('privacy') };
}

export function addLegalPages(app: FastifyInstance) {
  app.get<{ Params: { name: string; language: Language } }>('/sandbox/legal/:name/:language', ({ params }, reply) => {
    const { name, language } = params;
    const title = TITLES[name]?.[language];
    if (!title) return reply.callNotFound();
    const direction = language === 'he' ? 'rtl' : 'ltr';
    return reply
      .type('text/html')
      .send(
        `<!doctype html><html lang="${language}" dir="${direction}"><meta charset="utf-8">` +
          '<meta name="viewport" content="width=device-width"><style>body{font:16px/1.5 sans-serif;margin:24px}</style>' +
          `<title>${title}</title><h1>${title}</h1><p>${BODY[language]}</p></html>`,
      );
  });
}
