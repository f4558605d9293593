/*
 * Serves a small questionnaire page and receives its hand-in. The button hides the form and calls
 * the gateway with the page's own query string, which brings the `missionId` from `csqUrlData` to
 * `handIn`. There the time is noted on the matching records, and the review in `questionnaire.ts`
 * counts from it.
 */
import { json, text, type Answer, type Request } from '../../exchange';
import { ledgerOf } from '../../missions/Ledger';
import { WAY_BACK } from '../../missions/standIns';
import type { World } from '../../service';

import { paperOf } from './questionnaire';

/** The page does not know its rider: it hands in for whoever has started this questionnaire. */
export function handIn({ query }: Request, { riders, now }: World): Answer {
  // `??=` keeps the first time, so handing in again does not restart the review. Without a
  // `missionId` in the query the number is 0, which matches no questionnaire.
  for (const record of ledgerOf(riders).records) {
    if (record.missionId === Number(query.get('missionId'))) paperOf(record).handedInAt ??= now;
  }
  return json({ code: '9000', message: '提交成功，感谢您的参与' });
}

/**
 * The chosen answer stays in the page, since the request carries nothing but the query string.
 */
export const questionnairePage = (): Answer =>
  text(`<!doctype html>
<html lang="zh-CN">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>问卷调查</title>
  <body style="margin: 24px; font: 16px/2.4 sans-serif; color: #333">
    <p role="status">您对澈港公交的服务满意吗？</p>
    <form>
      <label><input type="radio" name="mark" checked /> 满意</label><br />
      <label><input type="radio" name="mark" /> 不满意</label><br />
      <button style="width: 100%; height: 48px; margin-top: 24px; border: 0; border-radius: 24px; background: #235ca8; color: #fff; font-size: 17px" type="button">提交问卷</button>
    </form>
    <div style="text-align: center">${WAY_BACK}</div>
    <script>
      document.querySelector('button').onclick = async () => {
        document.querySelector('form').hidden = true;
        const answer = await fetch('/gateway/standin/handIn' + location.search);
        document.querySelector('p').textContent = (await answer.json()).message;
      };
    </script>
  </body>
</html>`);
