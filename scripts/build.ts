import { mkdirSync, mkdtempSync, readFileSync, readdirSync, rmSync, symlinkSync, cpSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { expo } from './expo';

/** Builds everything that ships as far as Linux can: bundles as bytecode, native projects per edition. */
const EDITIONS: Record<string, { android: string; ios: string; scheme: string }> = {
  main: { android: 'vantik.Tavro', ios: 'vantik.Tavro', scheme: 'tavro' },
  island: { android: 'vantik.Tavro.ostrel', ios: 'vantik.Tavro.ostrel', scheme: 'tavroostrel' },
  city: { android: 'com.mirvo.quarvel', ios: 'com.mirvo.QuarVel', scheme: 'quarvel' },
  regional: { android: 'com.yelko.android', ios: 'de.yelko-sharing.app', scheme: 'tavro' },
};

const PERMISSIONS = ['ACCESS_FINE_LOCATION', 'CAMERA', 'BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT'];
const USES = ['NSCameraUsageDescription', 'NSLocationWhenInUseUsageDescription', 'NSBluetoothAlwaysUsageDescription'];

function filesBelow(folder: string, name: RegExp) {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => name.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8'));
}

function mustHold(what: string, texts: string[], parts: string[]) {
  const missing = parts.filter((part) => !texts.some((text) => text.includes(part)));
  if (missing.length) throw new Error(`${what} lacks ${missing.join(', ')}`);
  console.log(`${what}: ${parts.length} entries found`);
}

function nativeProjects(edition: string) {
  const expected = EDITIONS[edition];
  const folder = mkdtempSync(join(tmpdir(), `native-${edition}-`));
  for (const file of ['package.json', 'app.config.ts', 'androidWindow.ts', 'tsconfig.json', 'assets', 'index.ts']) {
    cpSync(file, join(folder, file), { recursive: true });
  }
  symlinkSync(join(process.cwd(), 'node_modules'), join(folder, 'node_modules'));
  try {
    expo(['prebuild', '--no-install', '--platform', 'all'], {
      cwd: folder,
      env: { EDITION: edition, CI: '1', EXPO_NO_GIT_STATUS: '1' },
    });
    mustHold(
      `${edition}, Android`,
      filesBelow(join(folder, 'android/app'), /(build\.gradle|main\/AndroidManifest\.xml)$/),
      [
        `applicationId '${expected.android}'`,
        `android:scheme="${expected.scheme}"`,
        ...PERMISSIONS.map((permission) => `android.permission.${permission}`),
      ],
    );
    mustHold(`${edition}, iOS`, filesBelow(join(folder, 'ios'), /(Info\.plist|project\.pbxproj)$/), [
      expected.ios,
      `<string>${expected.scheme}</string>`,
      ...USES,
    ]);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

mkdirSync('dist', { recursive: true });
expo(['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/phones']);
mustHold('Bytecode', [readdirSync('dist/phones', { recursive: true, encoding: 'utf8' }).join('\n')], ['.hbc']);
Object.keys(EDITIONS).forEach(nativeProjects);
