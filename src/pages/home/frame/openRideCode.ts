import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';

/** The ride-code page of each city. */
const codePages = {
  '1': 'RideCodePage',
  '2': 'QYCodePage',
  '3': 'LanheCodePage',
  '4': 'HuaitingCodePage',
  '5': 'YuaoCodePage',
  '6': 'YanwuCodePage',
} as const;

export function codePageOf(city: unknown) {
  const key = String(city);
  return key in codePages ? codePages[key as keyof typeof codePages] : undefined;
}

/** The button in the middle of the bar: straight to the code of the rider's city. */
export async function openRideCode(): Promise<void> {
  if (!(await isUserLogin())) return routerHelper.navigate('LoginPage');
  await RealNameCheck({}, (rider) => {
    const page = codePageOf(rider.defaultCity);
    if (page) routerHelper.navigate(page);
  });
}
