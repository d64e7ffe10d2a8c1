/** Documents go to the browser's downloads. */
export async function openDocument(name: string, bytes: Uint8Array, mimeType: string): Promise<void> {
  const address = URL.createObjectURL(new Blob([bytes as BlobPart], { type: mimeType }));
  const link = Object.assign(document.createElement('a'), { href: address, download: name });
  link.click();
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
}

/** The app can't remove a browser's downloads. */
export async function removeDocuments(): Promise<void> {}

/** A browser keeps no files of the camera. */
export async function removePhoto(_uri: string): Promise<void> {}
