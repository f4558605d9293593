import { Directory, File, Paths } from 'expo-file-system';

/** Where the libraries leave films, photos and copies of picked pictures. They delete none. */
const folders = ['Camera', 'ImagePicker', 'ImageManipulator'];

const captures = new RegExp(`(${folders.join('|')})/[\\w-]+\\.\\w+$`);

function deleteIfThere(entry: File | Directory): void {
  try {
    if (entry.exists) entry.delete();
  } catch (error) {
    console.warn('A film or photo could not be deleted', error);
  }
}

/** Deletes a film or photo that has served, and no other file, whatever address it is given. */
export function deleteCapture(uri: string): void {
  const [path] = captures.exec(uri) ?? [];
  if (path) deleteIfThere(new File(Paths.cache, path));
}

/** Deletes what is left of times when the phone ended the app. */
export function deleteOldCaptures(): void {
  for (const folder of folders) deleteIfThere(new Directory(Paths.cache, folder));
}
