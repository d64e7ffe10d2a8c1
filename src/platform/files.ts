import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';

import { platformName } from './device';

const VIEW = 'android.intent.action.VIEW';
/** Lets the viewer read the file. */
const GRANT_READ = 1;

/**
 * How long an iPhone needs to close a loader. What opens on top of that closes too, and leaves an unseen layer over the
 * app.
 */
const LOADER_GONE = 500;

/** Documents have a folder of their own, so that they can be removed together. */
const documents = () => new Directory(Paths.cache, 'documents');

/** Keeps a document on the phone and opens it: in its viewer, or where it can be read, saved and printed. */
export async function openDocument(name: string, bytes: Uint8Array, mimeType: string): Promise<void> {
  documents().create({ intermediates: true, idempotent: true });
  const file = new File(documents(), name);
  file.write(bytes);
  if (platformName === 'ios') {
    await new Promise((goOn) => setTimeout(goOn, LOADER_GONE));
    await shareAsync(file.uri, { mimeType, UTI: 'com.adobe.pdf' });
    return;
  }
  try {
    await startActivityAsync(VIEW, { data: file.contentUri, type: mimeType, flags: GRANT_READ });
  } catch {
    // No viewer on this phone.
    await shareAsync(file.uri, { mimeType });
  }
}

/** Where the camera leaves its pictures. */
const photos = () => new Directory(Paths.cache, 'Camera');

/** Removes receipts and photos, which show where the customer was, what it cost, and how the customer looks. */
export async function removeDocuments(): Promise<void> {
  for (const folder of [documents(), photos()]) if (folder.exists) folder.delete();
}

/** Removes a picture of the camera when nobody needs it any more. */
export async function removePhoto(uri: string): Promise<void> {
  const file = new File(uri);
  if (file.exists) file.delete();
}
