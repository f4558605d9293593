/*
 * Puts the Android metro adapter on a missing module: an operation answers with the failure in the
 * given form, and a registration stays silent.
 */
import { metroAndroid } from './metro/metroAndroid';
import { missingModule } from './missingModule';

it('fails whoever asks it, and never asks by itself', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const sdk = metroAndroid(missingModule('CGDTMoudle', (s1) => ({ code: '', s1 })));
  const ask = jest.fn();
  const answer = jest.fn();
  sdk.registerUpdateUserInfoCallBack(ask);
  sdk.getQrCode(answer);
  // The failure comes from a rejected promise, so it arrives only after the current code has
  // finished.
  await new Promise(process.nextTick);
  expect(answer).toHaveBeenCalledWith({ code: '', s1: '当前版本不支持此功能' });
  expect(ask).not.toHaveBeenCalled();
});
