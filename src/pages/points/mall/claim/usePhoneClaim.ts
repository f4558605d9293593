import { useId } from 'react';

import { changeOf, type ChangeState, successOf } from '@/api/answers';
import { getUserCode, verifyUserCode } from '@/api/mall';
import type { Numeric } from '@/api/numeric';
import { toastUtil } from '@/components/overlay/toast';
import { useCloseable } from '@/utils/useCloseable';
import { useCountDown } from '@/utils/useCountDown';

import { asRider } from '../asRider';
import { phoneProblem } from '../addresses/phoneProblem';

const LAST_TAP_MS = 1000;

/** From "60s" down to "0s", a second each. */
const WAIT_SECONDS = 61;

/** What the rider has typed to claim goods by SMS. It outlives the dialog, but not the screen. */
export class PhoneClaim {
  phone = '';
  code = '';
  private timer?: ReturnType<typeof setTimeout>;
  private isAsking = false;
  private isClosed = false;

  setPhone = (phone: string): void => void (this.phone = phone);
  setCode = (code: string): void => void (this.code = code);

  /** Taps in quick succession send one SMS. */
  askCode(onSent: () => void): void {
    if (this.isAsking) return;
    clearTimeout(this.timer);
    this.timer = setTimeout(() => void this.send(onSent), LAST_TAP_MS);
  }

  /** The server judges what was typed. Gives nothing once the screen has closed. */
  async submit(orderId: Numeric): Promise<ChangeState | undefined> {
    const { phone, code } = this;
    const claim = asRider({ receiveNumber: phone, receiver: phone, code, orderId });
    const { state } = await changeOf(claim.then(verifyUserCode));
    if (this.isClosed) return undefined;
    if (state === 'untold') toastUtil.message('领取失败');
    return state;
  }

  close(): void {
    this.isClosed = true;
    clearTimeout(this.timer);
  }

  private async send(onSent: () => void): Promise<void> {
    const problem = phoneProblem(this.phone);
    if (problem) return toastUtil.message(problem);
    this.isAsking = true;
    const sent = await successOf(getUserCode({ receiveNumber: this.phone }));
    this.isAsking = false;
    if (sent && !this.isClosed) onSent();
  }
}

/** `wait`: the seconds until another code may be asked for; nothing when it may. */
export function usePhoneClaim() {
  const claim = useCloseable(() => new PhoneClaim());
  const { left, startCountDown } = useCountDown(useId(), WAIT_SECONDS);
  return { claim, wait: left ? left - 1 : undefined, askCode: () => claim.askCode(startCountDown) };
}
