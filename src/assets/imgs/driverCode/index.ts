/*
 * Gathers five packaged pictures; the sj_ files are separate from qr_bj and qt_bj.
 */
import { packaged } from '../pictures';

export const driverCode = packaged({
  qr_bj: require('./qr_bj.png'),
  qt_bj: require('./qt_bj.png'),
  sj_qrbj: require('./sj_qrbj.png'),
  sj_qtbj: require('./sj_qtbj.png'),
  sx: require('./sx.png'),
});
