/** What the phone says about the rider's Apple account. It is passed on whole. */
export interface AppleCredential {
  user: string;
  identityToken: string;
  [field: string]: unknown;
}
