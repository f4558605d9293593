import { toastUtil } from '@/components/overlay/toast';

/** Says why a call failed, also where the request layer keeps quiet. */
export function tellFailure(failure: unknown): void {
  const { message } = failure as Error;
  if (message) toastUtil.message(message);
}
