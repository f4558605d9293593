import { OS } from './os';

/** A local file as a part of a form. The phone reads it from the disk while it is sent. */
export async function formFile(uri: string, name: string): Promise<Blob> {
  const path = OS === 'ios' ? uri.replace('file://', '') : uri;
  return { uri: path, name, type: 'application/octet-stream' } as unknown as Blob;
}
