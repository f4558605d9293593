import { answerOf } from '@/api/answers';
import { getPayChannel, openSaas } from '@/api/card';
import { SUCCESS } from '@/api/envelope';
import { sameCode, type Numeric } from '@/api/numeric';
import { eventBus } from '@/app/eventBus';
import { UnAddMoney } from '@/app/gates/UnAddMoney';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { OS } from '@/platform/os';
import type { PayApp } from '@/platform/payApps';

import { TapGuard } from '../shared/TapGuard';

import { applyToSign, askIsSigned, busChannelOf, isWallet, type BusChannel } from './busChannels';
import { SIGNING, SIGNING_SETTLE_MS, signInPayApp } from './signInPayApp';

/** How a channel came to be signed: in a pay app, or before the rider tapped. */
type Signed = PayApp | 'already';

/** Where the rider has come from: the payment hub, or a bus code that waits for its first channel. */
type Origin = 'hub' | 'code';

/** The wait before a channel that was signed already is reported. */
const alreadySignedMs: Record<Origin, number> = { hub: SIGNING_SETTLE_MS, code: 800 };

/** Tells the rider and the other screens. */
function report(signed: Signed, origin: Origin): void {
  const isByAlipay = signed === 'already' || signed === 'alipay';
  const isPlain = origin === 'code' && signed === 'wechat' && OS === 'ios';
  const tell = isPlain ? toastUtil.done : toastUtil.success;
  tell(isByAlipay ? '签约成功' : '开通成功');
  eventBus.emit('updataSign');
  if (signed === 'already' || (isByAlipay && origin === 'code')) eventBus.emit('upDateSigned');
  if (origin === 'code') eventBus.emit('changePayChannel');
}

/** Opens the account for a bus channel, has it signed and leaves the screen; the wallet is topped up instead. */
export function signingSequence(screen: ScreenLife, origin: Origin) {
  const taps = new TapGuard();

  function openTopUp(): void {
    eventBus.emit('addMoney');
    routerHelper.navigate('RechargePage');
  }

  const topUp = () => UnAddMoney(() => screen.leave(openTopUp), undefined, screen.ask);

  function conclude(signed: Signed): void {
    report(signed, origin);
    screen.goBack();
  }

  async function openAccount({ subType }: BusChannel): Promise<boolean> {
    const phone = (await screen.whileOpen(store.get('userInfo')))?.loginName ?? '';
    const opening = answerOf(openSaas({ cardType: '34', phone, cardSubType: subType }));
    const isOpen = (await screen.withProgress('开通电子账户中...', opening))?.code === SUCCESS;
    if (!isOpen) toastUtil.message('开通电子账户失败');
    return isOpen;
  }

  async function sign(channel: BusChannel): Promise<void> {
    const onSigned = () => conclude(channel.app);
    const own = await screen.whileOpen(getPayChannel()).catch(toastUtil.reason);
    if (!own) return;
    const waitsForSigning = (Array.isArray(own.data) ? own.data : []).some(
      ({ cardSbuTypeId, aliAuth }) => sameCode(cardSbuTypeId, channel.subType) && aliAuth === 0,
    );
    if (waitsForSigning)
      return signInPayApp(screen, await screen.whileOpen(applyToSign(channel)), onSigned);

    if (!(await openAccount(channel))) return;
    const isSigned = await screen.withProgress(SIGNING, askIsSigned(channel));
    if (isSigned) {
      await screen.withProgress(SIGNING, screen.wait(alreadySignedMs[origin]));
      return conclude('already');
    }
    if (isSigned === false)
      return signInPayApp(
        screen,
        await screen.withProgress(SIGNING, applyToSign(channel)),
        onSigned,
      );
  }

  async function run(subType: Numeric): Promise<void> {
    if (isWallet(subType)) return topUp();
    const channel = busChannelOf(subType);
    return channel ? sign(channel) : toastUtil.message('未知卡类型, 开通失败');
  }

  /** The rider has tapped the row of a channel that is to be opened. */
  function openSaasType(subType: Numeric): void {
    if (!taps.admits()) return;
    taps.arm();
    void taps.during(run(subType));
  }

  return { openSaasType, topUp };
}
