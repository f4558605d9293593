/*
 * Checks that a second try after a lost answer finds the passenger in the saved list and sends no
 * second request.
 */
import { queryUserList } from '@/api/driverless';
import { store } from '@/app/store';

import { connectGateway } from '../../../../gateway/createGateway';

import { addPassenger } from './addPassenger';

const ADD = '/ewm-driverless/driverless/v2/addUserList';

test('a passenger whose answer was lost is found, not added again', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  await store.save('token', 't-1001-1');
  const gateway = connectGateway();
  const added = () => gateway.requests.filter(({ path }) => path === ADD).length;
  // The gateway may have passengers already, so the end is compared with this count.
  const before = (await queryUserList()).data!.length;

  gateway.next(ADD, { lost: true });
  const passenger = { name: '周一帆', number: '110101200001011234' };
  await expect(addPassenger(passenger)).rejects.toThrow();
  await expect(addPassenger(passenger)).resolves.toBe(true);
  // Counts both tries: the second one was settled by the lookup alone.
  expect(added()).toBe(1);
  expect((await queryUserList()).data).toHaveLength(before + 1);
});
