import type { ImageSourcePropType } from 'react-native';

import { sameCode, type Numeric } from '@/api/numeric';
import type { Target } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { colors } from '@/components/theme';

export interface City {
  /** `defaultCity` of a rider who uses its codes. */
  code: '1' | '2' | '3' | '4' | '5' | '6';
  name: string;
  /** What its code is called. */
  codeName: string;
  page: Target;
  /** Stands beside the code's name. */
  icon: ImageSourcePropType;
  /** Heads the cards of its page; the code's name does where there is none. */
  logo?: ImageSourcePropType;
  /** Ground of its page. */
  colour: string;
  /** Why a rider should sign up. */
  promotion: string;
}

const promote = (service: string) =>
  `开通${service}即可便捷刷码乘车，彻底解决您忘带公交卡、没有零钱的烦恼`;

export const homeCity: City = {
  code: '1',
  name: '澈港',
  codeName: '澈港公交乘车码',
  page: { name: 'RideCodePage' },
  icon: imgs.home.GJLogo,
  logo: imgs.ridecode.logo,
  colour: colors.primary,
  promotion: promote('澈港公交乘车码'),
};

export const qiyuan: City = {
  code: '2',
  name: '岐原',
  codeName: '岐原行乘车码',
  page: { name: 'QYCodePage' },
  icon: imgs.home.QYLogo,
  colour: '#00c386',
  promotion: promote('岐原行-微信乘车码'),
};

export const lanhe: City = {
  code: '3',
  name: '澜禾',
  codeName: '澜通行乘车码',
  page: { name: 'LanheCodePage' },
  icon: imgs.home.lh_Logo,
  logo: imgs.ridecode.lh_logo,
  colour: '#3179dd',
  promotion: promote('澜通行-乘车码'),
};

/** Ground of the home city's tab for the 汐湾 district. */
export const DISTRICT_COLOUR = '#0095BC';

/** A city that is asked for by its own code, as `thirdType`. */
export type ThirdCity = City & { code: '4' | '5' | '6' };

export const huaiting: ThirdCity = {
  code: '4',
  name: '槐汀',
  codeName: '槐汀公交乘车码',
  page: { name: 'HuaitingCodePage' },
  icon: imgs.home.ht_Logo,
  logo: imgs.ridecode.ht_logo,
  colour: '#0071c9',
  promotion: promote('槐汀公交-乘车码'),
};

export const yuao: ThirdCity = {
  code: '5',
  name: '榆岙',
  codeName: '榆岙公交乘车码',
  page: { name: 'YuaoCodePage' },
  icon: imgs.home.ya_Logo,
  logo: imgs.ridecode.ya_logo,
  colour: '#2901de',
  promotion: promote('榆岙公交-乘车码'),
};

export const yanwu: ThirdCity = {
  code: '6',
  name: '砚坞',
  codeName: '砚坞公交乘车码',
  page: { name: 'YanwuCodePage' },
  icon: imgs.home.yw_Logo,
  logo: imgs.ridecode.yw_logo,
  colour: '#004bb4',
  promotion: promote('砚坞公交-乘车码'),
};

/** The cities whose ride codes the app shows, in the order in which a rider chooses. */
export const cities: readonly City[] = [homeCity, qiyuan, lanhe, huaiting, yuao, yanwu];

export const cityOf = (code: Numeric | null | undefined): City | undefined =>
  cities.find((city) => sameCode(city.code, code));
