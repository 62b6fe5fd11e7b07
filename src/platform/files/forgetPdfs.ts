import { onDevice } from './onDevice';

/** Removes all documents that `downloadPdf` has kept: they name people and where they live. */
export async function forgetPdfs(): Promise<void> {
  const { Directory, Paths } = await import('expo-file-system');
  for (const item of new Directory(Paths.document).list()) {
    if (item.name.endsWith('.pdf')) onDevice(item).delete();
  }
}
