/*
 * Checks RewardedVideo against recorded platform calls, with answers and events set by the test.
 */
import { phone } from '@/platform/standIn/phone';

import { RewardedVideo } from './RewardedVideo';

const callsOf = (wanted: string) => phone.calls.filter(({ operation }) => operation === wanted);

it('plays one video at a time, none for a rider who has left, and reports each once', async () => {
  // One instance serves the whole test, because the rules concern what it remembers between plays.
  const video = new RewardedVideo();
  const onReward = jest.fn();
  const play = (isWanted: boolean) => video.play('place', { isWanted: () => isWanted, onReward });

  await play(false);
  expect(callsOf('show')).toHaveLength(0);
  phone.answer('AdvertModule', 'show', new Error('no video'));
  await play(true);
  phone.answer('AdvertModule', 'show', undefined);
  await Promise.all([play(true), play(true)]);
  // The failed video made one call. Of the two plays started together only the first gets through,
  // which makes 1 + 1 = 2.
  expect(callsOf('show')).toHaveLength(2);

  const [advert] = callsOf('show')[1]!.args;
  phone.emit('AdvertModule', 'rewarded', advert);
  phone.emit('AdvertModule', 'rewarded', advert);
  expect(onReward).toHaveBeenCalledTimes(1);
});
