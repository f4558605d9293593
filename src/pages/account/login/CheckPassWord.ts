const SHORTEST_PASSWORD = 6;

/** What is wrong with a new password, if anything is. */
export function CheckPassWord(password: string): string | undefined {
  if (!password) return '请输入密码';
  if (password.length < SHORTEST_PASSWORD) return '请输6位数以上的密码';
  const isMixed = /[a-z]/i.test(password) && /\d/.test(password);
  return isMixed ? undefined : '密码至少包含字母和数字';
}
