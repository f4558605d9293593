/*
 * Plays the parts outside the app: the counter or merchant that scans a code, and the web page of
 * the lottery with its draw. The page's button sends its own query string along with the draw
 * request, and drawLottery works out the rider, the group and the chance from such a query.
 * drawChance then changes the ledger, and the page shows the message that comes back.
 */
import { redeemCoupon } from '../coupons/riderCoupons';
import { json, text, type Answer, type Request } from '../exchange';
import type { World } from '../service';

import { recordsIn } from './engine';
import { findGroup } from './groups';
import { ledgerOf } from './Ledger';
import { drawChance, handOver, isChance } from './prizes';

/** The counter scans a pick-up code, or a merchant a coupon's. */
export function scanAtCounter({ body }: Request, { riders }: World): Answer {
  // Gift codes are tried first, and redeemCoupon runs only if no waiting gift matched. A gift's
  // code works once, because handOver ends its waiting.
  const { code } = JSON.parse(body) as { code: string };
  return json({ code: handOver(code, riders) || redeemCoupon(code, riders) ? '9000' : '4001' });
}

/** Draws the chance that the lottery page's address names, as closely as it names it. */
export function drawLottery({ query }: Request, { riders, now }: World): Answer {
  // Without the parameter this looks for id 0, as Number(null) is 0.
  const named = ledgerOf(riders).records.find(
    ({ userMissionId }) => userMissionId === Number(query.get('userMissionId')),
  );
  // The named record's rider comes before the one of the session, and the phone's owner is used if
  // neither is found.
  const rider = named?.rider ?? riders.bySession(query.get('token') ?? '') ?? riders.owner;
  const visit = { rider, riders, now };
  const group = findGroup(query.get('missionGroupCode') ?? query.get('groupCode'));
  // Without a known group, only the named record is searched.
  const all = group ? recordsIn(group, visit) : [];
  // The group's own chance may be asked for by the record of any of its missions.
  const records = named ? [named, ...all.filter(({ missionId }) => !missionId)] : all;
  // isChance looks at the current prize, which a draw replaces, so a chance that has become a
  // ticket no longer appears here.
  const chances = records.flatMap(({ won }) => won).filter(isChance);
  // The prize id is only a preference: if no chance matches it, the first one is drawn. With no
  // chance at all, drawChance refuses.
  const wanted = chances.find((one) => one.prize.prizeId === Number(query.get('prizeId')));
  const { prize } = drawChance(wanted ?? chances[0], visit);
  // Prizes with a negative type show just their name, without the congratulation.
  const message = prize.prizeType < 0 ? prize.prizeName : `恭喜获得${prize.prizeName}`;
  return json({ code: '9000', message });
}

/** For pages that the app shows without a header. */
export const WAY_BACK = `<p><a href="#" style="display: inline-block; padding: 12px; color: #666">返回活动</a></p>
    <script>
      const back = document.querySelector('a');
      const leave = JSON.stringify({ action: 'native_back_home' });
      back.onclick = () => {
        if (window.ReactNativeWebView) ReactNativeWebView.postMessage(leave);
        else parent.postMessage(leave, '*');
        return false;
      };
    </script>`;

/**
 * location.search is passed on unchanged, so the address that opens the page must already carry
 * the ids and the token. The button is hidden before the request goes out, so a second tap can't
 * spend another chance.
 */
export const lotteryPage = (): Answer =>
  text(`<!doctype html>
<html lang="zh-CN">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>抽奖</title>
  <body style="margin: 0; padding: 64px 24px; background: #fbe9ea; font-family: sans-serif; text-align: center">
    <img src="/images/things/wheel.svg" alt="" width="200" height="200" style="border-radius: 50%" />
    <p role="status" style="margin: 28px 0; font-size: 20px; color: #c7000a">试试今天的手气</p>
    <button style="width: 220px; height: 48px; border: 0; border-radius: 24px; background: #c7000a; color: #fff; font-size: 17px">立即抽奖</button>
    ${WAY_BACK}
    <script>
      const button = document.querySelector('button');
      button.onclick = async () => {
        button.hidden = true;
        const answer = await fetch('/gateway/standin/draw' + location.search);
        document.querySelector('p').textContent = (await answer.json()).message;
      };
    </script>
  </body>
</html>`);
