import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';
import { prepareBusCode } from '@/codes/busCalls';
import { cityOf } from '@/codes/cities';

/** The button in the middle of the bar: straight to the code of the rider's city. */
export async function openRideCode(): Promise<void> {
  if (!(await isUserLogin())) return routerHelper.navigate('LoginPage');
  void prepareBusCode();
  await RealNameCheck({}, (rider) => {
    const city = cityOf(rider.defaultCity);
    if (city) routerHelper.navigate(city.page);
  });
}
