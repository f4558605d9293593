/*
 * Maps addresses outside the gateway's envelope to the functions that answer them. A caller looks
 * up a path with findPlainServer and calls the result with the request and the gateway's state.
 * The table is searched from the top by prefix, so its order is part of its meaning: narrow
 * addresses stand above the wide ones that would also match them.
 */
import { cardModel, MODELS } from './campaigns/cardModel';
import { DRAWN, drawnPicture } from './campaigns/drawn';
import { remotePicture } from './campaigns/remotePicture';
import { handIn, questionnairePage } from './campaigns/seasonal/questionnairePage';
import { stationsPage } from './campaigns/stationsPage';
import { charterServer } from './charter/charterServer';
import { charterPicture } from './charter/pictures';
import { couponPicture } from './coupons/pictures';
import { GUIDE_PICTURES, guidePicture } from './cards/familyGuide';
import { json, type Answer, type Request } from './exchange';
import { drawLottery, lotteryPage, scanAtCounter } from './missions/standIns';
import { bridgeOrder, bridgePage, serviceChatPage } from './plain/bridgePages';
import { chat } from './plain/chat';
import { chime } from './plain/chime';
import { clip } from './plain/clip';
import { mapService } from './plain/mapService';
import { markerPicture } from './plain/markers';
import { page } from './plain/pages';
import { captcha, picture, specialLineIcon } from './plain/pictures';
import { skinPicture } from './plain/skins';
import { thingPicture } from './plain/things';
import type { World } from './service';

/**
 * Many servers need only the request; a function that takes fewer parameters fits this type too,
 * so they needn't mention the state.
 */
type PlainServer = (request: Request, world: World) => Answer;

/** A payment vendor reports that a rider has paid. */
function settlePayment({ body }: Request, { payments, now }: World): Answer {
  // The order's id comes in a JSON body, and the type here is only asserted, not checked at run
  // time.
  const { order } = JSON.parse(body) as { order: string };
  // Whether the payment could be settled shows in the code alone: the HTTP answer is built the
  // same way for both outcomes.
  return json({ code: payments.settle(order, now) ? '9000' : '4001' });
}

/** What is not asked in the gateway's envelope, by the start of its address. */
const servers: [start: string, answer: PlainServer][] = [
  ['/gateway/universal/image/v1/captcha', captcha],
  ['/gateway/app-qinqi/', page],
  ['/gateway/standin/paid', settlePayment],
  ['/gateway/standin/scan', scanAtCounter],
  ['/gateway/standin/draw', drawLottery],
  ['/gateway/standin/handIn', handIn],
  [DRAWN, drawnPicture],
  [MODELS, cardModel],
  ['/images/img/cg_bus_app/bus_act/', remotePicture],
  ['/images/things/', thingPicture],
  ['/images/charter/', charterPicture],
  ['/images/mp3/', chime],
  ['/images/skins/', skinPicture],
  ['/images/img/cg_bus_app/mini/specialLine/homeIcon', specialLineIcon],
  ['/images/img/cg_bus_app/mini/specialLine/', couponPicture],
  ['/images/img/cg_bus_app/bus/doubleBus/', couponPicture],
  ['/images/activities/', couponPicture],
  ['/images/img/cg_bus_app/bus/', markerPicture],
  ['/images/storage/imgs/', markerPicture],
  [GUIDE_PICTURES, guidePicture],
  ['/images/', picture],
  ['/charter/api/showimage', charterPicture],
  ['/charter/', charterServer],
  ['/map/', mapService],
  ['/chat/app_chat/chat', chat],
  ['/pages/chat', serviceChatPage],
  ['/pages/custombus/order', bridgeOrder],
  ['/pages/custombus/', bridgePage('定制公交')],
  ['/pages/shop', bridgePage('公交市集')],
  ['/pages/award/', lotteryPage],
  ['/pages/labour-app', stationsPage],
  ['/pages/lottery', lotteryPage],
  ['/pages/questionnaire/answer', questionnairePage],
  ['/pages/video/', clip],
  ['/pages/', page],
];

/**
 * The first match wins. "/pages/custombus/order" reaches bridgeOrder only because it stands above
 * "/pages/custombus/", and both must stay above "/pages/", which takes whatever pages are left;
 * "/images/" does the same for pictures. A new entry belongs above each shorter prefix of its
 * address. The result is undefined if nothing matches.
 */
export const findPlainServer = (path: string): PlainServer | undefined =>
  servers.find(([start]) => path.startsWith(start))?.[1];
