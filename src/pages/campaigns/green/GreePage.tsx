/*
 * Puts together the green travel campaign from two independent loads: the offer of a weekly pass
 * and the mission group with the rider's entries. `sectionsOf` splits the group into a lottery and
 * a medal, each drawn by its own panel. The panels just ask for a dialog; the page decides which
 * one is shown and what its button does. Buying a pass and taking a prize both get the campaign's
 * `reload`, so that the missions can be brought up to date afterwards.
 */
import { useState } from 'react';

import { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';
import { loadGroup } from '@/missions/loadGroup';
import { noticeOfText } from '@/missions/pickUp';
import { takeOnce } from '@/missions/takePrize';
import { passBill, WECHAT } from '@/pages/coupons/pass/passBill';
import { PassSheet } from '@/pages/coupons/pass/PassSheet';
import { PassInfoRow } from '@/pages/coupons/pass/PurchaseSheet';
import { usePassOffer, usePassPurchase, type PassKind } from '@/pages/coupons/pass/usePass';
import { infoPiece } from '@/pages/coupons/tickets/ticketModel';
import { OS } from '@/platform/os';
import { s } from '@/utils/scaleSize';

import { OfflinePrizeCodeModal } from '../kit/dialogs/OfflinePrizeCodeModal';
import { CampaignPage } from '../kit/looks/CampaignPage';
import { Panel, partsOf } from '../kit/looks/Panel';
import { RulesPanel } from '../kit/looks/RulesPanel';
import { codeOfCopy, ifAnswered, type CodeDialog } from '../kit/prizeActions';
import { useCampaign } from '../kit/useCampaign';
import { useCampaignDialog } from '../kit/useCampaignDialog';

import { GREEN_GROUP, prizeOf, sectionsOf, stepOf } from './greenView';
import { GreenMedalComponent, WorldActivityComponent } from './missionSections';
import { DiscountComponent, WeeklyPassComponent, WeeklyTaskComponent } from './passSections';
import { AllModal, AllModalTwo } from './prizeDialogs';
import { theme } from './theme';

/**
 * The first three kinds carry no data: their contents are read from the current load at each
 * render, so a reload shows through in an open dialog. A code has to travel with its dialog, as
 * the loaded data does not hold it.
 */
type Dialog = { kind: 'purchase' } | { kind: 'prize' } | { kind: 'medal' } | CodeDialog;

const WEEKLY_PASS: PassKind = { ticketTypeNo: '0042', ticketType: '3' };

/** On an iPhone nobody waits for WeChat's answer: the rider's return starts the question. */
const weeklyPassBill: typeof passBill = (screen, ticketTypeNo, payType) => {
  const bill = passBill(screen, ticketTypeNo, payType);
  // The spread keeps the rest of the bill and replaces these two members. Alipay on an iPhone, and
  // any payment on another system, gets the bill unchanged.
  return OS === 'ios' && payType === WECHAT
    ? { ...bill, asksOnReturn: true, settleMs: () => 8000 }
    : bill;
};

/** Green travel: a weekly pass, a lottery for riding, and a medal for riding often. */
export function GreePage() {
  const offer = usePassOffer(WEEKLY_PASS);
  // `mayBuy` decides whether the pass card is given a purchase handler. Without one the card shows
  // the way to the passes already bought.
  const { product, mayBuy } = offer;
  const feed = useCampaign({ load: () => loadGroup(GREEN_GROUP) });
  const { data, hasFailed, reload, justDone } = feed;
  // The offer and the missions load apart from each other, so a retry has to start both. The
  // caller gets the promise of the missions alone.
  const retry = () => {
    offer.loadOffer();
    return feed.retry();
  };
  // Both mission panels share this state. The pass card has its own in `offer.pass`, so a failure
  // of the missions does not hide the pass.
  const missions = partsOf(!hasFailed, retry)(data);
  const buy = usePassPurchase(offer, reload, weeklyPassBill);
  const { shown, open, close, run } = useCampaignDialog<Dialog>(reload, ['medal']);
  // Both sections exist even before the data does; their `mission` and `entry` are then undefined.
  const { lottery, medal } = sectionsOf(data);
  /** The page may not know it yet. */
  const [hasMedal, setHasMedal] = useState(false);

  const takeMedal = async () => {
    // Without a mission id there is nothing to name in the request, so none is sent.
    const { missionId } = medal.mission ?? {};
    if (!missionId) return;
    // When nothing was taken, the flag stays unset and `close` is not called, so the panel goes on
    // offering the medal.
    if (!(await takeOnce(justDone, { missionGroupCode: GREEN_GROUP, missionId }))) return;
    // Set at once, because the loaded entry can still say that the medal waits to be taken. The
    // flag lives as long as the page; after that the server's entry decides.
    setHasMedal(true);
    close();
  };

  // No `open` call here asks for the 'code' dialog. That one is left to `run`, which is given the
  // lookup of the prize's code when the rider taps in the prize dialog.
  return (
    <CampaignPage theme={theme} scene={{ uri: imgs.greePage.dbj }} subtitle="低碳出行 绿色生活">
      <Panel title="绿色出行周卡">
        <WeeklyTaskComponent
          of={offer.pass}
          selTicket={product}
          onBuyTicket={mayBuy ? () => open({ kind: 'purchase' }) : undefined}
        />
        <WeeklyPassComponent selTicket={product} />
        <DiscountComponent />
      </Panel>
      <WorldActivityComponent
        of={missions}
        section={lottery}
        showModal={() => open({ kind: 'prize' })}
      />
      <GreenMedalComponent
        of={missions}
        section={medal}
        isTaken={hasMedal}
        showModal={() => open({ kind: 'medal' })}
      />
      <RulesPanel html={lottery.mission?.reachDesc} />

      <PassSheet
        visible={shown?.kind === 'purchase'}
        {...{ product, buy }}
        lines={infoPiece(product, 1)}
        onClose={close}
        onNoProduct={() => toastUtil.message('商品信息异常')}
      >
        <PassInfoRow
          leftText="客票类型"
          rightText={`${product?.validDay ?? ''}天${product?.ridingNum ?? ''}次`}
        />
      </PassSheet>
      {shown?.kind === 'prize' && (
        <AllModal
          prize={prizeOf(lottery)}
          onTake={() => run(() => ifAnswered(codeOfCopy(prizeOf(lottery))))}
          onClose={close}
        />
      )}
      {/* A load may have found the medal taken. */}
      {shown?.kind === 'medal' && stepOf(medal) === 'take' && (
        <AllModalTwo prize={prizeOf(medal)} onTake={() => run(takeMedal)} onClose={close} />
      )}
      {shown?.kind === 'code' && (
        <OfflinePrizeCodeModal
          code={shown.code}
          title={null}
          size={s(156)}
          noticeOf={noticeOfText}
          footer={null}
          closeMark={false}
          backdropCloses
          onClose={close}
        />
      )}
    </CampaignPage>
  );
}
