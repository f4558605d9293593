import { openAddress } from './openAddress';

/** Opens the dialler with the number filled in. */
export const callPhone = (number: string): void => void openAddress(`tel:${number}`);
