import { toastUtil } from '@/components/overlay/toast';

/** For a `catch`: says why a call has failed, also where the request layer keeps quiet. */
export function tellRefusal({ message }: Error): undefined {
  if (message) toastUtil.message(message);
}
