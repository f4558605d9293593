/*
 * Answers the calls for other ride systems, mostly with tokens and user ids formed from the
 * rider's id, a different letter marking each system. The two handlers that make ride codes call
 * refuseDebtor first, so when it throws no code is made.
 */
import { LANHE } from '../rideBook';
import { rideCode, rideCodePicture } from '../rideCodes';
import { accept, type Call, type Service } from '../service';

import { partnerAgreements } from './partnerAgreements';
import { refuseDebtor } from './rideRecords';

/**
 * The system's type goes into the text behind the code, so rider 1002 gets a different one for
 * each system, such as "5-1002" for type 5.
 */
function cityCode(call: Call) {
  refuseDebtor(call, call.data.thirdType);
  return rideCode(`${String(call.data.thirdType)}-${call.rider.id}`);
}

function lanheCode(call: Call) {
  refuseDebtor(call, LANHE);
  return rideCodePicture(`L${call.rider.id}`);
}

/** What the card service passes on to other ride systems. */
export const cardRelays: Service = {
  ...partnerAgreements,

  '/subway-call/v1/getSubwayToken': ({ rider }) => ({
    code: 200,
    userId: `M${rider.id}`,
    token: `m-${rider.id}`,
  }),

  '/xiwan-call/v1/getXiwanToken': ({ rider }) => ({
    token: `x-${rider.id}`,
    xiwanUserId: `X${rider.id}`,
  }),
  '/xiwan-call/v1/pushAppSubwayUserForXiwan': accept,

  '/qiyuan-call/v1/getQiyuanToken': ({ rider }) => ({
    codePlatform: 'P1',
    issureCode: 'I1',
    token: `q-${rider.id}`,
    qiyuanUserId: `Q${rider.id}`,
  }),

  '/lanhe-call/v1/getLanheUserInfo': () => ({ userState: 0 }),
  '/lanhe-call/v1/getQrCode': lanheCode,

  '/third-service/v1/getThirdServiceUserInfo': () => ({}),
  '/third-service/v1/getThirdCardInfo': accept,
  '/third-service/v1/getQrCode': cityCode,
};
