/*
 * Carries out the taps of the goddess-day screen: claiming and wearing skins, riding, inviting,
 * helping, buying and opening boxes. An action typically passes the campaign window, then the
 * real-name gate, and then reads the feed's current state to decide. Requests that must not be
 * repeated run through the feed's `justDone`, and purchases are held back by `purchases`. Success
 * shows a dialog or toast and reloads the feed. After a wait the code asks whether the feed is
 * still open, since the screen may have been left meanwhile.
 */
import { wasRefused } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { postSubmitInvitationCodeV2 } from '@/api/invitations';
import { takeRafflePrize, userGpDoMission } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';
import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { wearSkin } from '@/codes/skins/wearSkin';
import { toastUtil } from '@/components/overlay/toast';
import { mayAct, windowNotice } from '@/missions/activityWindow';

import { askInvitation, type InviteDialog } from '../kit/invitations/invitations';

import type { GoddessFeed } from './GoddessFeed';
import {
  ClaimState,
  faceOfPrize,
  HELP,
  nextPurchase,
  ORDER_OPEN,
  rightsOf,
  SKIN_GROUP,
  skinTasksOf,
  type BoxFace,
} from './goddessView';

export type GoddessDialog =
  | { kind: 'skin'; isBarred: boolean }
  | { kind: 'opening' }
  | { kind: 'prize'; box: BoxFace }
  | InviteDialog;

type Action = () => void | Promise<void>;

/**
 * How long the opening animation stays before the prize takes its place.
 */
export const OPENING_MS = 2500;
const MAINLAND_CARD = 1;
const NOT_CLAIMED = '领取失败，请稍后重试';

/** What the controls of the goddess-day screen do, each behind its own checks. */
export class GoddessActions {
  private prizeTimer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly feed: GoddessFeed,
    private readonly show: (dialog: GoddessDialog) => void,
  ) {}

  claim = () =>
    this.checked(async () => {
      // Read inside the gate's callback, so that it is the state after the check that counts.
      const { claimState, claimId } = skinTasksOf(this.state());
      if (claimState === ClaimState.open) return this.handleClaimSkin(claimId);
      if (claimState === ClaimState.barred) return this.show({ kind: 'skin', isBarred: true });
      // The gate has just stored the kind of the rider's card.
      if (claimState !== ClaimState.unverified) return;
      if (sameCode(await store.get('cardType'), MAINLAND_CARD)) return;
      toastUtil.message('本活动暂不支持非中国大陆实名认证用户参与');
    });

  /**
   * Open, barred and unverified are 0 and below, so only a claim state above open leads to the
   * ride code.
   */
  ride = () =>
    this.checked(() =>
      skinTasksOf(this.state()).claimState > ClaimState.open
        ? routerHelper.navigate('RideCodePage')
        : toastUtil.message('请先领取免费主题皮肤'),
    );

  /**
   * Bound to neither window nor gate. Without a picked skin, or when `wearSkin` reports no
   * success, nothing is reloaded.
   */
  handleSwitchSkin = async (): Promise<void> => {
    const picked = this.state().isSelectedSkinNow;
    if (picked && (await wearSkin(picked))) await this.feed.init();
  };

  invite = () =>
    this.checked(async () => {
      // The invitation fetched at the opening is used if it has a link; otherwise it is asked for
      // again, and no dialog opens without an answer.
      const { url, ...info } = this.feed.inviteFriendInfo ?? {};
      if (url) return this.show({ kind: 'invite', invitation: { ...info, url } });
      const dialog = await askInvitation(HELP.groupCode, HELP.missionId);
      if (dialog) this.show(dialog);
    });

  handleHelpInvite = () =>
    this.verified(async () => {
      // Tested here instead of through `checked`, so the gate comes first even when the campaign
      // is over.
      if (!this.isInWindow()) return;
      const spreadKey = this.state().inviteCode.trim();
      if (!spreadKey) return toastUtil.message('请输入邀请码');
      const help = () => postSubmitInvitationCodeV2({ spreadKey, ...HELP });
      const given = await this.feed.justDone.once(`report ${HELP.missionId}`, help);
      if (!given || !this.feed.isOpen()) return;
      toastUtil.message('绑定成功，感谢您的助力');
      this.feed.state.set({ inviteCode: '' });
      await this.feed.init();
    });

  handlePurchaseBlindBox = async (): Promise<void> => {
    // An unpaid order is reported before the window and the gate are looked at.
    if (rightsOf(this.state()).hasOrderInPayment) return toastUtil.message(ORDER_OPEN);
    await this.checked(() => {
      const params = nextPurchase(this.state());
      // A string is the reason why nothing can be bought; otherwise these are the parameters for
      // the payment page.
      if (typeof params === 'string') return toastUtil.message(params);
      // Only the rights after the return tell whether this one has been used.
      if (this.feed.purchases.holdsBack(`buy ${params.missionId}`)) return;
      // Noted before navigating, so a second tap is held back. The key names the mission, which
      // leaves a right from another mission usable.
      this.feed.purchases.add(`buy ${params.missionId}`);
      routerHelper.navigateForAPI({ name: 'ErliuGoddessConfirmPayPage', params });
    });
  };

  handleTakeRafflePrize = (userPrizeId: Numeric) =>
    this.checked(async () => {
      const draw = () => takeRafflePrize({ userPrizeId });
      // The key holds the box's id, so opening box 9 does not block box 10.
      const drawn = await this.feed.justDone.once(`take ${userPrizeId}`, draw);
      if (!drawn || !this.feed.isOpen()) return;
      this.show({ kind: 'opening' });
      // At most one prize is pending, so `close` has a single timer to cancel.
      clearTimeout(this.prizeTimer);
      this.prizeTimer = setTimeout(() => {
        const prize = drawn.data || {};
        // However slow the reload, the card must not offer the same box again.
        const prizeDetailsMap = { ...this.state().prizeDetailsMap, [userPrizeId]: prize };
        this.feed.state.set({ prizeDetailsMap });
        this.show({ kind: 'prize', box: faceOfPrize(prize) });
        void this.feed.init();
      }, OPENING_MS);
    });

  /**
   * Safe to call with no timer set, as clearTimeout ignores undefined.
   */
  close = (): void => clearTimeout(this.prizeTimer);

  private async handleClaimSkin(missionId: Numeric | undefined): Promise<void> {
    if (!missionId) return toastUtil.message('任务信息获取失败，请稍后重试');
    const claim = () => this.sendClaim(missionId);
    const claimed = await this.feed.justDone.once(`report ${missionId}`, claim);
    if (!claimed || !this.feed.isOpen()) return;
    this.show({ kind: 'skin', isBarred: false });
    await this.feed.init();
  }

  /** Of most refusals the request layer has told the server's own reason. */
  private async sendClaim(missionId: Numeric) {
    try {
      const answer = await userGpDoMission({ missionGroupCode: SKIN_GROUP, missionId });
      // An answer other than success is told here and still returned, leaving `once` to judge it.
      if (answer.code !== SUCCESS) toastUtil.message(answer.message || NOT_CLAIMED);
      return answer;
    } catch (failure) {
      // Only a refusal is told as a failure. After a lost connection the claim may have got
      // through, so the error goes on to `once` without a toast.
      if (wasRefused(failure) && this.feed.isOpen()) toastUtil.message(NOT_CLAIMED);
      throw failure;
    }
  }

  private state = () => this.feed.state.current();

  private isInWindow(): boolean {
    // Uses the time that came with the rules, not the device's clock. Before they have loaded, all
    // three values are undefined.
    const { nowTime, actStartTime, actEndTime } = this.state().activityRulesData ?? {};
    return mayAct(windowNotice(nowTime, actStartTime, actEndTime));
  }

  /**
   * The gate can take a while, so the action is dropped if the feed was closed in the meantime.
   */
  private verified = (action: Action) =>
    RealNameCheck(undefined, () => (this.feed.isOpen() ? action() : undefined));

  private async checked(action: Action): Promise<void> {
    if (this.isInWindow()) await this.verified(action);
  }
}
