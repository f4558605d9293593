import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';

import type { AppleCredential } from './AppleCredential';

const requestedScopes = [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME];

/** Nothing when the rider cancels or the phone can't do it. */
export async function signInWithApple(): Promise<AppleCredential | undefined> {
  try {
    const { identityToken, ...credential } = await signInAsync({ requestedScopes });
    return identityToken ? { ...credential, identityToken } : undefined;
  } catch {
    return undefined;
  }
}
