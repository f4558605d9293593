/** What a rider gives as name and identity-card number. */
export interface Identity {
  trueName: string;
  idCard: string;
}

const ID_CARD_LENGTHS = [15, 18];

/** What can't be right, if anything. Whether name and number belong together the server knows. */
export function problemOf({ trueName, idCard }: Identity): string | undefined {
  if (!trueName) return '请输入您的姓名';
  return ID_CARD_LENGTHS.includes(idCard.length) ? undefined : '请输入正确身份证号';
}
