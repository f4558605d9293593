import { tellSdkFailure } from '@/platform/tellSdkFailure';

/** In the words of the SDK or of the server, where they have any. */
export const tellFailure = (failure: unknown): void =>
  tellSdkFailure(failure instanceof Error ? failure.message : undefined);
