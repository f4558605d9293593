import type { CancellationApplication } from '../src/api/account';

import { emptyPurse, usedPurse, type Purse } from './Purse';

export interface Favourite {
  objKind: '2';
  objId: string;
  lineUuid: string;
  objName: string;
}

/** What the servers know of a rider. */
export interface Rider extends Purse {
  id: number;
  phone: string;
  password: string;
  nickName: string;
  remark: string;
  registerDate: string;
  /** Set once the rider has passed real-name verification. */
  identity?: { name: string; idCard: string };
  isAuthorised: boolean;
  /** The Apple account that opens this one. */
  appleUser?: string;
  defaultCity: string;
  favourites: Favourite[];
  /** Types of the agreements that have changed since the rider agreed. */
  changedAgreements: number[];
  /** When the rider asked for the account to be closed. */
  cancelledAt?: string;
  /** Applications that have been dealt with, the newest first. */
  pastCancellations: CancellationApplication[];
  /** Account number of the chosen ticket. */
  defaultTicket: string;
  /** The rider works on the buses, as a driver and as a safety officer. */
  isStaff?: boolean;
  points: number;
  /** Times of the daily sign-ins, the newest first. */
  signIns: string[];
  /** The one that the ride codes wear. */
  skin: number;
  wantsAdverts: boolean;
  /** How long the city's servers take to hear that this rider has paid. */
  paymentsHeardAfterMs: number;
  /** The code that friends may enter, and the one that the rider has entered. */
  shareCode: string;
  invitedBy?: string;
}

/** The riders who have ridden: one has paid for it all, the other has not. */
export const COMMUTER_ID = 1001;
export const DEBTOR_ID = 1004;

const newcomer = (id: number, phone: string, password: string): Rider => ({
  id,
  phone,
  password,
  nickName: `乘客${phone.slice(-4)}`,
  remark: '',
  registerDate: '2024-05-01 08:00:00',
  isAuthorised: false,
  defaultCity: '1',
  favourites: [],
  changedAgreements: [],
  pastCancellations: [],
  ...emptyPurse(),
  defaultTicket: 'T1',
  points: 0,
  signIns: [],
  skin: 1,
  wantsAdverts: true,
  paymentsHeardAfterMs: 0,
  shareCode: `R${id}`,
});

const regular = (): Rider => ({
  ...newcomer(COMMUTER_ID, '13800000001', 'abc123'),
  nickName: '小澈',
  identity: { name: '陈小澈', idCard: '110101199001011234' },
  isAuthorised: true,
  favourites: [{ objKind: '2', objId: '12_0', lineUuid: '12_0', objName: '12' }],
  ...usedPurse(36.5),
  points: 120,
  shareCode: 'A1B2',
  invitedBy: 'R1002',
});

const colleague = (): Rider => ({
  ...newcomer(1003, '13800000003', 'abc123'),
  nickName: '周师傅',
  identity: { name: '周安', idCard: '110101198505052345' },
  isAuthorised: true,
  ...usedPurse(20),
  isStaff: true,
  points: 3000,
});

const debtor = (): Rider => ({
  ...newcomer(DEBTOR_ID, '13800000004', 'abc123'),
  nickName: '阿汀',
  identity: { name: '林汀', idCard: '110101199506063456' },
  isAuthorised: true,
  ...usedPurse(10),
  points: 2000,
  paymentsHeardAfterMs: 8000,
});

/** Everyone who has an account, with their open sessions. */
export class Riders {
  /** The rider of this phone: the carrier's one-key login knows the number. */
  readonly owner = regular();
  private readonly all = [
    this.owner,
    { ...newcomer(1002, '13800000002', 'abc123'), invitedBy: 'A1B2' },
    colleague(),
    debtor(),
  ];
  /** When each phone number was last sent a code. */
  readonly codesSent = new Map<string, number>();
  private logins = 0;

  byPhone = (phone: unknown) => this.all.find((rider) => rider.phone === phone);

  byApple = (user: unknown) => this.all.find(({ appleUser }) => appleUser && appleUser === user);

  byShareCode = (code: unknown) => this.all.find((rider) => rider.shareCode === code);

  invitedBy = ({ shareCode }: Rider) => this.all.filter((rider) => rider.invitedBy === shareCode);

  byId = (id: unknown) => this.all.find((rider) => String(rider.id) === String(id));

  register(phone: string, password: string): Rider {
    const rider = newcomer(1001 + this.all.length, phone, password);
    this.all.push(rider);
    return rider;
  }

  openSession = (rider: Rider): string => `t-${rider.id}-${++this.logins}`;

  /** A token names its rider, so a session outlives a restart of the development server. */
  bySession(token: string): Rider | undefined {
    const id = /^[tc]-(\d+)(-\d+)?$/.exec(token)?.[1];
    return this.byId(id);
  }
}
