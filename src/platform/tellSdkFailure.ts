import { NETWORK_FAILURE } from '@/api/http';
import { toastUtil } from '@/components/overlay/toast';

/** An SDK's own words for what went wrong, when it has any. */
export const tellSdkFailure = (text?: string): void => toastUtil.message(text || NETWORK_FAILURE);

/** Lets a caller hear of a failure that the bridge has told the rider. */
export type Failed = () => void;

/** A module's failure callback: tells the rider, then the caller. */
export const tellThen =
  (failed?: Failed) =>
  (text?: string): void => {
    tellSdkFailure(text);
    failed?.();
  };
