import { LoginCheck } from './LoginCheck';
import { RealNameCheck } from './RealNameCheck';

type Open = () => void | Promise<void>;

/** What a rider needs first. Each gate lets those through who have it, and helps the others to it. */
export const gates = {
  none: (open: Open) => open(),
  login: LoginCheck,
  identity: (open: Open) => RealNameCheck(null, open),
};
