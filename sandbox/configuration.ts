import type { FastifyInstance } from 'fastify';
import { createHash } from 'node:crypto';
import { Answer, number, text, type Language } from './call';
import { cut } from './faults';
import { pageSettings, pageTexts } from './pages';
import { serve, sleep } from './rest';
import { texts } from './texts';
import { currencyIn } from './world/editions';
import { stateOf, type World } from './world/world';

/** What the configuration service does when asked: serve, or fail in one of the ways an app must survive. */
export type ConfigurationMode = 'good' | 'late' | 'refused' | 'garbage' | 'absent';

export const configurationMode = stateOf(() => ({ mode: 'good' as ConfigurationMode, milliseconds: 5000 }));

const LANGUAGES: Record<Language, string> = { en: 'English', he: 'עברית', es: 'Español' };
/** What the settings page of the island edition offers, and of all others. */
const ISLANDS = 'vantik.Tavro.ostrel';
const offered = (edition: string): Language[] => (edition === ISLANDS ? ['en', 'es'] : ['he', 'en']);

/**
 * Changed texts have another version, so that an app with older ones is sent the new. All languages have the same.
 */
const versionNow = () => parseInt(createHash('md5').update(JSON.stringify(texts)).digest('hex').slice(0, 7), 16);

const styles = {
  font: 'Heebo',
  colors: { primary1: '#1f1f68', primary2: '#02CDF5', isColorA2A: false, isColorA2B: false },
};

/** By another name than the operator's own, since it is another company. */
const providerAt = (origin: string) => {
  const url = `${origin.replace('127.0.0.1', 'localhost')}/provider`;
  const CreditboxToken = 'harbour';
  return { url: `${url}/tokenise`, CreditboxToken, rivhit3Ds: { url: `${url}/authenticate`, CreditboxToken } };
};

/** The texts name amounts in shekels. */
const inCurrency = (all: Record<string, string>, currency: string) =>
  Object.fromEntries(Object.entries(all).map(([key, words]) => [key, words.replaceAll('₪', currency)]));

function configuration(world: World, origin: string, body: Record<string, unknown>) {
  const asked = text(body.language);
  const language: Language = asked in texts ? (asked as Language) : 'en';
  const version = versionNow();
  const answer = {
    operatorAPIUrl: origin,
    version,
    settings: {
      pod1: origin,
      pod2: origin,
      currency: { symbol: currencyIn(text(body.operator)) },
      rivhit: providerAt(origin),
      ...pageSettings(origin),
      ...world.settings,
    },
    styles,
    frequentlyAskedQuestions: {},
  };
  if (number(body.version) === version) return new Answer(201, answer);
  const currency = currencyIn(text(body.operator));
  const translations = {
    ...inCurrency(texts[language], currency),
    ...pageTexts(origin, language),
    past_ride_total: `${currency}\${X}`,
  };
  return { ...answer, translations };
}

export function addConfigurationService(app: FastifyInstance, current: () => World) {
  app.post('/api/v1/operator/getAll', (request, reply) => {
    const { mode, milliseconds } = configurationMode(current());
    if (mode === 'absent') return cut(request, reply);
    const answer = async () => {
      if (mode === 'late') await sleep(milliseconds);
      if (mode === 'refused') return new Answer(500, 'The configuration service is down');
      if (mode === 'garbage') return '<html>Service unavailable</html>';
      const body = (request.body ?? {}) as Record<string, unknown>;
      return configuration(current(), `${request.protocol}://${request.host}`, body);
    };
    return serve(current, answer, false)(request, reply);
  });

  app.post('/api/v1/operator/getAvailableLanguages', (request, reply) => {
    const edition = text((request.body as Record<string, unknown> | null)?.package_name);
    const answer = () => offered(edition).map((key) => ({ key, value: LANGUAGES[key] }));
    return serve(current, answer, false)(request, reply);
  });
}
