/*
 * Answers with the ride code made from `D` and the requested `codeType`.
 */
import { rideCode } from '../rideCodes';
import type { Service } from '../service';

export const oa: Service = {
  '/card/getAPPDriverQrcode': ({ data }) => rideCode(`D${String(data.codeType)}`),
};
