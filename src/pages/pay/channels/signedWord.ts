/**
 * Gives the word that tells whether a channel is signed.
 */
export const signedWord = (isSigned: boolean): string => (isSigned ? '已签约' : '未签约');
