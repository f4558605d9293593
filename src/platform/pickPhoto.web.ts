import type { Photo, PhotoLimits, PhotoSource } from './pickPhoto';
import { callPhone } from './standIn/phone';
import { samplePhoto } from './standIn/samplePhoto';

export const requestCameraPermission = (): Promise<boolean> =>
  callPhone('ImagePicker', 'requestCameraPermission', [], true);

/** The answer null is a cancelled pick. */
export async function pickPhoto(
  source: PhotoSource,
  limits: PhotoLimits,
): Promise<Photo | undefined> {
  const operation = source === 'camera' ? 'launchCamera' : 'launchImageLibrary';
  // The limits are only recorded with the call; no photo is scaled here.
  const photo = await callPhone<Photo | null>('ImagePicker', operation, [limits], samplePhoto);
  return photo ?? undefined;
}
