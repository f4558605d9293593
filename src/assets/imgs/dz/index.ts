/*
 * Gathers packaged pictures, among them Step1 to Step5. Those keys start with a capital, as their
 * files do, which matters on case-sensitive file systems.
 */
import { packaged } from '../pictures';

export const dz = packaged({
  logo: require('./logo.png'),
  order: require('./order.png'),
  phone: require('./phone.png'),
  telpg: require('./telpg.png'),
  carbg: require('./carbg.png'),
  carbg2: require('./carbg2.png'),
  Step1: require('./Step1.png'),
  Step2: require('./Step2.png'),
  Step3: require('./Step3.png'),
  Step4: require('./Step4.png'),
  Step5: require('./Step5.png'),
  circle: require('./circle.png'),
  success: require('./success.png'),
});
