import type { Album } from './album';
import { callPhone } from './standIn/phone';

/** An Error as the answer is a refusal. */
export const album: Album = {
  save: (base64, format) =>
    callPhone('Album', 'save', [base64, format]).then(
      () => 'saved',
      () => 'refused',
    ),
};
