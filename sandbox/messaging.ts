import type { FastifyInstance } from 'fastify';
import type { Language } from './call';
import { stateOf, type World } from './world/world';

/** The cards that the customer-messaging service shows among a customer's credits. Pinned ones can't be removed. */
const CARDS: Record<Language, { title: string; cardDescription: string }[]> = {
  en: [
    { title: '10% off on Sundays', cardDescription: 'See how it works' },
    { title: 'An hour on an e-bike', cardDescription: 'Get it' },
    { title: 'Drive to the sea', cardDescription: 'Three ways to the beach' },
  ],
  he: [
    { title: '10% הנחה בימי ראשון', cardDescription: 'איך זה עובד' },
    { title: 'שעה על אופניים חשמליים', cardDescription: 'אני רוצה' },
    { title: 'נוסעים לים', cardDescription: 'שלוש דרכים לחוף' },
  ],
  es: [
    { title: '10% menos los domingos', cardDescription: 'Cómo funciona' },
    { title: 'Una hora en bici eléctrica', cardDescription: 'La quiero' },
    { title: 'De camino al mar', cardDescription: 'Tres rutas a la playa' },
  ],
};
const MODELS = [1, 51, 5];
const PINNED = 0;

const dismissed = stateOf(() => new Set<string>());

export function addMessaging(app: FastifyInstance, current: () => World) {
  app.get('/sandbox/offers', ({ headers, protocol, host }) => {
    const spoken = String(headers['accept-language']).slice(0, 2);
    const language = spoken in CARDS ? (spoken as Language) : 'en';
    const origin = `${protocol}://${host}`;
    return CARDS[language]
      .map((card, index) => ({
        ...card,
        id: `offer-${index}`,
        image: `${origin}/sandbox/vehicles/${MODELS[index]}.svg`,
        url: `${origin}/sandbox/pages/faq/${language}`,
        openURLInWebView: true,
        pinned: index === PINNED,
      }))
      .filter(({ id }) => !dismissed(current()).has(id));
  });
  app.delete<{ Params: { id: string } }>('/sandbox/offers/:id', ({ params }) => {
    dismissed(current()).add(params.id);
    return true;
  });
}
