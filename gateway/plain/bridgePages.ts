/*
 * Builds web pages for the app's web view, above all one with buttons for native actions and
 * links. The tables actions and links hold script snippets, which buttons turns into HTML; when
 * pressed, they call the helpers in SCRIPT. There, ask posts an action to the app or, in a
 * browser, to the parent window, while pay first fetches an order for its prepayId. Replies arrive
 * as window messages and update the rider and order lines.
 */
import { json, text, type Answer, type Request } from '../exchange';
import type { World } from '../service';

import { landscape } from './landscape';

/**
 * Shared by bridgePage and serviceChatPage, so a change here shows on both.
 */
const STYLE = `
body { margin: 0; padding: 16px; font: 14px/1.5 sans-serif; color: #333; background: #f5f5f5; }
h1 { margin: 0 0 12px; font-size: 20px; color: #c7000a; }
h2 { margin: 16px 0 8px; font-size: 15px; }
p { margin: 0 0 8px; padding: 12px; border-radius: 8px; background: #fff; overflow-wrap: anywhere; }
div { display: grid; grid-template-columns: 1fr 1fr; gap: 8px; }
button { min-height: 44px; border: 0; border-radius: 8px; font: inherit; color: #c7000a; background: #fff; }`;

/** In a browser the page can't follow a link past the app: the stand-in phone plays it. */
const SCRIPT = `
const app = window.ReactNativeWebView;
const show = (id, text) => (document.getElementById(id).textContent = text);
const ask = (action, data) => {
  const text = JSON.stringify({ action, data });
  app ? app.postMessage(text) : parent.postMessage(text, '*');
};
const follow = (address) => (app ? (location.href = address) : parent.phone.emit('WebView', 'link', address));
const pay = async (payType) => {
  const { prepayId } = await (await fetch('/pages/custombus/order', { method: 'POST' })).json();
  ask('native_pay_order', { payType, prepayId, appId: 'wx0', mchId: 1900, nonceStr: 'n1', timeStamp: 1735689600, sign: 'S' });
};
window.heard = [];
addEventListener('message', (event) => {
  const message = JSON.parse(event.data);
  const { action, data = message } = message;
  heard.push(message);
  const phone = data.phone ?? data.mobile;
  const isPaid = data.errCode === 0 || data.resultStatus === '9000';
  if (action === 'pay_result') show('order', isPaid ? '订单已支付' : '订单未支付');
  else show('rider', phone ? '您好，' + phone : '您尚未登录');
}, true);`;

/**
 * Embeds the image in the page as a data address, which lets the poster be shared without a file
 * on the server. bridgePage assigns it to poster, the variable that the save button reads.
 */
const picture = () => `data:image/png;base64,${landscape(1).toString('base64')}`;

/**
 * Each snippet ends up inside an onclick attribute in double quotes, so it must use single quotes
 * itself; a double quote would cut the attribute short. Some values go out as numbers and others
 * as strings, such as payType 3 and '2', so the receiver has to cope with both.
 */
const actions = {
  微信支付: `pay(3)`,
  支付宝支付: `pay('2')`,
  查看乘车码: `ask('native_customization_bus_qrcode', { orderNo: 'C1' })`,
  保存凭证: `ask('native_set_token', { token: 'c-1001' })`,
  联系客服: `ask('native_call', { phone: '00000000' })`,
  打开小程序: `ask('native_goto_miniprogram', { userName: 'gh_000000000002', path: 'pages/index' })`,
  分享海报: `ask('native_share', { type: 1, url: location.origin + '/images/share.png' })`,
  保存海报: `ask('native_share', { type: '2', url: poster })`,
  我的奖品: `ask('native_goto_myPrize')`,
  典藏馆: `ask('native_goto_card')`,
  重新登录: `ask('native_goto_login')`,
  回到首页: `ask('native_back_home')`,
};

const links = {
  微信收银台: `follow('weixin://wap/pay?prepayid=1&redirect=shop.example')`,
  微信服务: `follow('weixin://dl/business/?t=1')`,
  支付宝收银台: `follow('alipays://platformapi/startapp?from=alipays')`,
  地图导航: `follow('amapuri://route/plan/?dname=1')`,
  乘车须知: `follow(location.origin + '/pages/rules')`,
  票价说明: `window.open('/pages/fares')`,
};

/**
 * Object.entries keeps the order of the table, so the buttons appear in the order of its rows.
 */
const buttons = (table: Record<string, string>) =>
  Object.entries(table)
    .map(([name, script]) => `<button onclick="${script}">${name}</button>`)
    .join('');

/** A page that uses all that the app offers, under the name of its site. */
export const bridgePage = (name: string) => (): Answer =>
  text(`<!doctype html>
<html lang="zh-CN">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>${name}</title>
  <style>${STYLE}</style>
  <script>const poster = '${picture()}';${SCRIPT}</script>
  <h1>${name}</h1>
  <p id="rider">游客</p>
  <p id="order">东站快线 07:30，待支付 ¥8.00</p>
  <h2>服务</h2>
  <div>${buttons(actions)}</div>
  <h2>链接</h2>
  <div>${buttons(links)}</div>
  <a href="/pages/notice" target="_blank">运营公告</a>
</html>`);

/**
 * Opens a payment with a callback that does nothing, so no order is updated from here. The answer
 * has the shape that pay in SCRIPT expects, with the prepayId it hands on to the app.
 */
export const bridgeOrder = (_: Request, { payments }: World): Answer =>
  json({ prepayId: payments.open(() => {}) });

/** The first words of the customer service's chat. */
export const serviceChatPage = (): Answer =>
  text(`<!doctype html>
<html lang="zh-CN">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>在线客服</title>
  <style>${STYLE}</style>
  <p>您好，这里是澈港公交在线客服，请问有什么可以帮您？</p>
  <p>人工服务时间：每天 8:30 - 17:30</p>
</html>`);
