import type { Campaign } from './Campaign';
import { fortune } from './fortune/fortune';
import { goddessDay } from './goddessDay/goddessDay';
import { green } from './green/green';
import { begonia } from './lightup/begonia';
import { bridges } from './lightup/bridges';
import { clockIn520 } from './lightup/clockIn520';
import { clockRazode } from './lightup/clockRazode';
import { dragonBoat } from './lightup/dragonBoat';
import { janHalf } from './lightup/janHalf';
import { labour } from './lightup/labour';
import { newYear } from './lightup/newYear';
import { razodeCar } from './lightup/razodeCar';
import { charm } from './seasonal/charm';
import { coupon } from './seasonal/coupon';
import { egg } from './seasonal/egg';
import { fair } from './seasonal/fair';
import { museum, museumInvitations } from './seasonal/museum';
import { musicDay } from './seasonal/musicDay';
import { questionnaire } from './seasonal/questionnaire';
import { yearEnd } from './seasonal/yearEnd';
import { warmWinter } from './warmWinter/warmWinter';

/** Every campaign that runs. A new one is a file of data, and its line here. */
export const campaigns: Campaign[] = [
  newYear, // 6, 7
  janHalf, // 8
  bridges, // 9, 10
  begonia, // 21
  labour, // 22
  clockIn520, // 24
  dragonBoat, // 26
  razodeCar, // 28
  clockRazode, // 29, 31
  egg, // 32
  charm, // 40 to 43
  musicDay, // 46, 47
  coupon, // 48
  museumInvitations, // 54
  questionnaire, // 44, 58
  museum, // 59, 60
  green, // 61
  fair, // 63
  yearEnd, // 64
  warmWinter, // 66
  fortune, // 67 to 71
  goddessDay, // 72 to 74
];
