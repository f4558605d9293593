import { replaceStr } from './replaceStr';

/** "13800000001" → "138******01" */
export const maskPhone = (phone = ''): string =>
  phone && `${phone.slice(0, 3)}******${phone.slice(9)}`;

/** Hides the second character. */
export const maskName = (name: string): string => replaceStr(name, 1, 1, '*');

/** Keeps the `first` and the last four characters. What can't be a number stays as it is. */
const hiding = (first: number, stars: number) => (text: string) =>
  text.replace(new RegExp(`^(.{${first}})\\w+(.{4})$`), `$1${'*'.repeat(stars)}$2`);

export const maskIdCard = hiding(3, 11);

/** Of a relative's bus card and its holder. */
export const maskCardNo = hiding(4, 8);
export const maskHolderId = hiding(6, 10);
export const maskHolderPhone = hiding(3, 4);
