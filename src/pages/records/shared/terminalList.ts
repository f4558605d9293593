/** The apps and cards through which a ride is taken and paid. */
export const terminalList: Readonly<Record<string, string>> = {
  1: '澈港公交app',
  2: '澈港地铁app',
  3: '澈港公交支付宝小程序',
  4: '澈港公交微信小程序',
  5: '岐原行app',
  6: '学生卡',
  7: '汐城通app',
  8: '澜禾app',
  9: '柳塘定制护学',
  10: '槐汀公交app',
  11: '榆岙公交app',
  12: '砚坞公交app',
};
