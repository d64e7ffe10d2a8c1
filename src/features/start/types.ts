import type { BookingWindow } from '../../core/clock';
import type { ConfiguredColors } from '../../core/palette';

/** The settings that a start reads; every feature reads its own with a default. */
export interface StartSettings {
  languageKeys?: Record<string, string>;
  totpGeneratorKey?: string;
  forceOverrideUrl?: string;
  pod1?: string;
  pod2?: string;
  timezoneOffset: { offset: number };
  createAndEditA2A?: { upToDateInAdvance?: BookingWindow };
  minimalAndroidAppVersion?: string;
  minimaliOSAppVersion?: string;
  iOSAppstoreLink?: string;
  startSessionAfterSplashBrazeEvent?: boolean;
  [name: string]: unknown;
}

/** The remote configuration. */
export interface Admin {
  operatorAPIUrl: string;
  settings: StartSettings;
  styles?: { font?: string; colors?: ConfiguredColors };
  translations?: Record<string, string>;
  /** The language of the texts. */
  language?: string;
  version?: number;
  frequentlyAskedQuestions?: unknown;
  operator?: string;
}
