import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { isIdNumber } from '@/utils/isIdNumber';

/** What a rider gives as name and identity-card number. */
export interface TypedIdentity {
  trueName: string;
  idCard: string;
}

/** What can't be right, if anything. Whether name and number belong together the server knows. */
export function problemOf({ trueName, idCard }: TypedIdentity): string | undefined {
  if (!trueName) return '请输入您的姓名';
  return isIdNumber(idCard) ? undefined : '请输入正确身份证号';
}

const MATCH = 1;

/** Whether name and number belong together, by the answer's own field; nothing where it isn't said. */
export const matchOf = <Data extends object>(
  answer: ResponseEnvelope<Data> | undefined,
  field: keyof Data,
): boolean | undefined => (answer?.code === SUCCESS ? answer.data?.[field] === MATCH : undefined);
