import { replaceStr } from './replaceStr';

/** "13800000001" → "138******01" */
export const maskPhone = (phone = ''): string =>
  phone && `${phone.slice(0, 3)}******${phone.slice(9)}`;

/** Hides the second character. */
export const maskName = (name: string): string => replaceStr(name, 1, 1, '*');

/** Keeps the first three and the last four characters. What can't be a number stays as it is. */
export const maskIdCard = (idCard: string): string =>
  idCard.replace(/^(.{3})\w+(.{4})$/, '$1***********$2');
