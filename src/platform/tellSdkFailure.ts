import { NETWORK_FAILURE } from '@/api/http';
import { toastUtil } from '@/components/overlay/toast';

/** An SDK's own words for what went wrong, when it has any. */
export const tellSdkFailure = (text?: string): void => toastUtil.message(text || NETWORK_FAILURE);
