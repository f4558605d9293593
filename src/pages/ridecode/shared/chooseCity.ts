import { answerOf } from '@/api/answers';
import { getChooseDefaultCity } from '@/api/card';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { City } from '@/codes/cities';

import { changeUserRecord } from './changeUserRecord';

/** From now on the rider uses the codes of `city`. Its page takes the place of the one on view. */
export function chooseCity(city: City, onView: City): void {
  void changeUserRecord({ defaultCity: city.code });
  void answerOf(getChooseDefaultCity({ chooseDefaultCity: Number(city.code) }));
  if (city !== onView) routerHelper.replace(city.page);
}
