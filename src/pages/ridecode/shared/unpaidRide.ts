import { routerHelper } from '@/app/navigation/routerHelper';
import { unpaidRideDialog } from '@/codes/unpaidRideDialog';
import type { Dialog } from '@/components/overlay/dialog';

interface Payment {
  /** What the paying button says. */
  action: string;
  onPress?: () => void | Promise<void>;
  accent?: string;
}

/** Told in place of a code: the rider still owes a fare, and pays it or leaves. */
export const unpaidRide = ({
  action,
  onPress = () => routerHelper.navigate('RideRecordPage'),
  accent,
}: Payment): Dialog =>
  unpaidRideDialog({ pay: { text: action, onPress }, onLater: routerHelper.goBack, accent });
