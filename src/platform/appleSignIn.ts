import { nativeModule } from './nativeModule';

/** What the phone says about the rider's Apple account. It is passed on whole. */
export interface AppleCredential {
  user: string;
  identityToken: string;
  [field: string]: unknown;
}

interface AppleSignIn {
  signIn(scopes: string[]): Promise<AppleCredential>;
}

const module = nativeModule<AppleSignIn>('AppleSignInModule');

/** Nothing when the rider cancels or the phone can't do it. */
export async function signInWithApple(): Promise<AppleCredential | undefined> {
  try {
    return await module.signIn(['email', 'fullName']);
  } catch {
    return undefined;
  }
}
