/*
 * Signs in through the module `AppleSignInModule` and turns any failure into `undefined`.
 */
import type { AppleCredential } from './AppleCredential';
import { nativeModule } from './nativeModule';

interface AppleSignIn {
  signIn(scopes: string[]): Promise<AppleCredential>;
}

export async function signInWithApple(): Promise<AppleCredential | undefined> {
  try {
    // `await` keeps a rejection inside this `try`.
    return await nativeModule<AppleSignIn>('AppleSignInModule').signIn(['email', 'fullName']);
  } catch {
    return undefined;
  }
}
