import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

import { platformName } from '../../platform/device';

/** How the server names this kind of phone. */
export const deviceTypeId = platformName === 'android' ? 1 : 0;

/** Passwords never travel as they are. */
export const digest = (password: string) => bytesToHex(md5(utf8ToBytes(password)));
