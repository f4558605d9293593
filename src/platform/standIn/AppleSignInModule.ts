/*
 * Lets the tester continue or cancel on a vendor page: continuing resolves with a fixed
 * credential, and an outcome without one becomes a rejection.
 */
import { vendorPage } from './vendorPage';

const credential = {
  user: '000001.standin.0001',
  email: 'rider@example.com',
  nonce: 'standin-nonce',
  identityToken: 'standin-identity-token',
  realUserStatus: 1,
};

export const AppleSignInModule = {
  async signIn() {
    const outcomes = { 继续: credential, 取消: undefined };
    const chosen = await vendorPage('Apple', '使用 Apple 账户登录', outcomes);
    if (!chosen) throw new Error('已取消');
    return chosen;
  },
};
