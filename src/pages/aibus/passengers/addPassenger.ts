import { dataOf } from '@/api/answers';
import { addUserList, queryUserList } from '@/api/driverless';
import { sendOnce } from '@/api/sendOnce';
import { encryptAES } from '@/utils/ciphers';

import { formatIdCard, readName } from '../shared/person';

interface NewPassenger {
  name: string;
  number: string;
}

const send = sendOnce<true>();

/** Among those that the server has. It may show a part of their numbers only. */
async function find({ name, number }: NewPassenger): Promise<true | undefined> {
  const saved = (await dataOf(queryUserList())) ?? [];
  const isSaved = saved.some(
    ({ userName, idCard }) =>
      readName(userName) === name && formatIdCard(idCard) === formatIdCard(number),
  );
  return isSaved || undefined;
}

/** Rejects unless the server has the passenger. Nobody stands there twice after a lost answer. */
export const addPassenger = (passenger: NewPassenger): Promise<true> =>
  send(
    passenger,
    async () => {
      const { name, number } = passenger;
      await dataOf(addUserList({ userName: encryptAES(name), idCardAll: encryptAES(number) }));
      return true;
    },
    () => find(passenger),
  );
