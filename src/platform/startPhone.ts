/*
 * Makes the clean-up of old captures the whole start-up step here.
 */
import { deleteOldCaptures } from './captures';

export const startPhone = deleteOldCaptures;
