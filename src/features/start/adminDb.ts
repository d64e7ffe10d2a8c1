import { Fonts } from '../../core/fonts';
import { number, record } from '../../core/kinds';
import { setColors, setColorsV2 } from '../../core/palette';
import { setTranslations } from '../../core/texts';
import * as storage from '../../platform/storage';
import type { Admin } from './types';

const ADMIN_KEY = 'Admin';
const POD_KEY = 'whichPod';
const BACKUP_KEY = 'adminDataBackup';
const BACKUP_MAX_AGE = 90 * 24 * 60 * 60 * 1000;

/** Damaged parts count as absent. What is left still shows that the app has been started before. */
const adminKind = record({ settings: record({}), styles: record({}), translations: record({}), version: number });

async function get(): Promise<Admin | null> {
  try {
    const stored = await storage.getItem(ADMIN_KEY);
    return (stored && (adminKind(JSON.parse(stored)) as Admin)) || null;
  } catch {
    return null;
  }
}

/** Applies a configuration's texts and colours, and stores it for the next start. */
function set(admin: Admin) {
  if (admin.translations) setTranslations(admin.translations);
  if (admin.styles) {
    Fonts.setFontFamily(admin.styles.font ?? Fonts.fontFamily());
    setColors(admin.styles.colors);
    setColorsV2(admin.styles.colors);
  }
  return storage.setItem(ADMIN_KEY, JSON.stringify(admin));
}

const backUp = (admin: Admin) =>
  storage.setItem(BACKUP_KEY, JSON.stringify({ data: admin, timestamp: Date.now(), version: admin.version ?? '1.0' }));

/** The configuration of an earlier day, for a start without the service. */
async function getBackup(): Promise<Admin | null> {
  try {
    const { data, timestamp } = JSON.parse((await storage.getItem(BACKUP_KEY)) ?? '{}');
    return Date.now() - timestamp < BACKUP_MAX_AGE ? ((adminKind(data) as Admin) ?? null) : null;
  } catch {
    return null;
  }
}

async function getPod() {
  const pod = await storage.getItem(POD_KEY).catch(() => null);
  return pod || null;
}

export const AdminDBController = { get, set, backUp, getBackup, getPod };
