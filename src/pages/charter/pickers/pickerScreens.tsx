/*
 * Binds each record kind to the shared picker, giving the routes components without props.
 */
import { coupons, invoices, passengers } from './recordKinds';
import { RecordPicker } from './RecordPicker';

export const DZPassenger = () => <RecordPicker kind={passengers} />;
export const DZInvoice = () => <RecordPicker kind={invoices} />;
export const DZCoupon = () => <RecordPicker kind={coupons} />;
