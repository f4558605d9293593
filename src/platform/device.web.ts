/*
 * Describes the browser as a device, with name and version from `app.json`; `version` and
 * `uniqueId` are promises, as on a phone.
 */
import app from '../../app.json';

import { callPhone } from './standIn/phone';

export const device = {
  appName: app.expo.name,
  appVersion: app.expo.version,
  version: (): Promise<string> => callPhone('DeviceInfo', 'getVersion', [], app.expo.version),
  brand: 'StandIn',
  model: 'Browser',
  uniqueId: (): Promise<string> => callPhone('DeviceInfo', 'getUniqueId', [], 'browser-0001'),
};
