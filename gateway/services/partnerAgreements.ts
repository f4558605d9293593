import { LANHE } from '../rideBook';
import type { Call, Service } from '../service';

/** The calls of 澜禾 name no city. */
const cityOf = ({ data }: Call) => (data.thirdType as string | undefined) ?? LANHE;

const stateOf = (call: Call) => Number(!call.rider.unsignedCities.has(cityOf(call)));

function applyToSign(call: Call): string {
  const { unsignedCities } = call.rider;
  return call.payments.open(() => void unsignedCities.delete(cityOf(call)));
}

const cancel = (call: Call) => void call.rider.unsignedCities.add(cityOf(call));

/** The partner cities' agreements with Alipay. Every rider has signed them at first. */
export const partnerAgreements: Service = {
  '/lanhe-call/v1/zfbSignQuery': (call) => ({ signState: stateOf(call) }),
  '/lanhe-call/v1/zfbSign': applyToSign,
  '/lanhe-call/v1/zfbUnsign': cancel,
  '/third-service/v1/zfbSignQuery': (call) => ({ signStatus: stateOf(call) }),
  '/third-service/v1/zfbSign': (call) => ({ signParams: applyToSign(call) }),
  '/third-service/v1/zfbUnsign': cancel,
};
