/** The stand-in servers' tokens end with their rider's id. This one is 13800000001. */
const COMMUTER = /-1001$/;

/** What an SDK's own servers keep: an account for each rider, of whom only the commuter has ridden. */
export function perRider<Account>(open: (hasRidden: boolean) => Account) {
  const accounts = new Map<string, Account>();
  return (token: string): Account => {
    const account = accounts.get(token) ?? open(COMMUTER.test(token));
    accounts.set(token, account);
    return account;
  };
}
