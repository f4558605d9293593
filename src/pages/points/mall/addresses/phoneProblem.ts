/** What is wrong with a mobile number as it was typed; nothing where it will do. */
export function phoneProblem(phone: string): string | undefined {
  if (!phone.trim()) return '请输入手机号';
  return /^1[3-9]\d{9}$/.test(phone) ? undefined : '请输入正确的手机号';
}
