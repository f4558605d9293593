import type { Endpoint, Service } from './service';
import { aba } from './services/aba';
import { alchemy } from './services/alchemy';
import { auth } from './services/auth';
import { custombus } from './services/custombus';
import { ewmCard } from './services/ewmCard';
import { ewmDriverless } from './services/ewmDriverless';
import { ewmTicket } from './services/ewmTicket';
import { market } from './services/market';
import { nextbus } from './services/nextbus';
import { oa } from './services/oa';
import { universal } from './services/universal';

/** Every back-end service under the address that the app reaches it at. */
const services: Record<string, Service> = {
  '/gateway/aba': aba,
  '/gateway/alchemy/nextbus-alchemy/v2': alchemy,
  '/gateway/auth': auth,
  '/gateway/custombus-passenger': custombus,
  '/gateway/ewm-card': ewmCard,
  '/gateway/ewm-driverless/driverless/v2': ewmDriverless,
  '/gateway/ewm-ticket': ewmTicket,
  '/gateway/market': market,
  '/gateway/nextbus/nextbus': nextbus,
  '/gateway/oa': oa,
  '/gateway/universal': universal,
  // The activity server and the mall's have copies of the market service.
  '/activity/market/': market,
  '/mall': market,
};

/** Addresses are compared letter by letter: repeated prefixes and slashes belong to them. */
export function findEndpoint(path: string): Endpoint | undefined {
  const start = Object.keys(services).find((one) => path.startsWith(one));
  return start === undefined ? undefined : services[start]?.[path.slice(start.length)];
}
