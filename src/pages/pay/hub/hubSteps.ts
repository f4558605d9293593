/*
 * Loads the channels of the city on view and feeds them piece by piece into the HubView through
 * draw. Opening reads the stored city once and shows it, showing a city starts the loads that city
 * needs, and coming back returns to the stored one. Loads run side by side, each under its own key
 * of the view, and a newer load of a key outdates the older one.
 */
import { answerOf } from '@/api/endpoint';
import type { Numeric } from '@/api/numeric';
import type { PayType } from '@/api/payRecords';
import { eventBus } from '@/app/eventBus';
import type { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import type { Draw } from '@/app/useScreenLife';
import { cityOf, homeCity, qiyuan, type City } from '@/codes/cities';
import { qiyuanSession } from '@/codes/qiyuanSession';
import { toastUtil } from '@/components/overlay/toast';
import { CGDTHelper } from '@/platform/CGDTHelper';
import type { DistrictChannel } from '@/platform/districtCard/DistrictCardSdk';
import type { MetroChannel, MetroStatus } from '@/platform/metro/MetroSdk';
import { sdkAnswer } from '@/platform/sdkAnswer';

import { alipayCityOf } from '../channels/alipayCities';
import { districtChannels } from '../channels/districtChannels';
import { SETTLE_MS, untilBack } from '../channels/handOver';
import { askPayTypes } from '../channels/payTypes';
import { askMetroChannels, isQiyuanSigned } from '../channels/sdkChannels';
import { signedText, signingSequence, type SigningStyle } from '../channels/signingSequence';

/** Under a partner city's code: whether its one channel is signed. */
export interface HubView extends Partial<Record<City['code'], boolean>> {
  city?: City;
  bus: PayType[];
  metro: MetroChannel[];
  district: DistrictChannel[];
}

/**
 * Empty lists rather than undefined, so the sections can map over them before any answer.
 */
export const nothingYet: HubView = { bus: [], metro: [], district: [] };

export const hubStyle: SigningStyle = {
  alreadySignedMs: SETTLE_MS,
  // A channel found to be signed already sends both events; any other outcome sends just the
  // first.
  report(signed) {
    toastUtil.success(signedText(signed));
    eventBus.emit('updataSign');
    if (signed === 'already') eventBus.emit('upDateSigned');
  },
};

/** Loads the channels of the city on view, and signs those that have no page of their own for it. */
export function hubSteps(screen: ScreenLife, draw: Draw<HubView>) {
  const district = districtChannels(screen);
  const partner = qiyuanSession();
  const newest: Partial<Record<keyof HubView, object>> = {};
  /** As stored when the screen opened: a city from the chooser lasts until the next return. */
  let ownCity: Numeric | null | undefined;

  /** The newest load of a part counts; one that gives nothing leaves the part as it was. */
  function load<Part extends keyof HubView>(
    part: Part,
    asking: Promise<HubView[Part] | undefined>,
  ) {
    // The promise itself is the ticket: if load B of 'bus' starts while A is pending, newest holds
    // B, and A's answer is dropped when it arrives.
    newest[part] = asking;
    void screen.answer(answerOf(asking)).then((value) => {
      if (newest[part] === asking && value !== undefined) draw({ [part]: value });
    });
  }

  async function askMetro(): Promise<MetroChannel[] | undefined> {
    const status = await screen.answer(sdkAnswer<MetroStatus>(CGDTHelper.queryQrCodeStatus));
    // Undefined stands for no answer as well as for an unopened code, and load then leaves the
    // metro list alone.
    return status?.IsOpened ? askMetroChannels() : undefined;
  }

  const askQiyuan = async () => isQiyuanSigned((await partner.open(screen.isOpen)).channels);
  const loadDistrict = () => load('district', district.read(true));

  function show(code: Numeric | null | undefined): void {
    const city = cityOf(code);
    const alipayCity = alipayCityOf(city);
    // Drawn before any load has answered, so the new city shows at once with what the view already
    // holds for it.
    draw({ city });
    if (alipayCity) load(alipayCity.city.code, alipayCity.isSigned());
    if (city === qiyuan) load(qiyuan.code, askQiyuan());
    // The three lists below belong to the home city alone. They stay in the view while another
    // city is shown.
    if (city !== homeCity) return;
    load('bus', askPayTypes());
    load('metro', askMetro());
    loadDistrict();
  }

  async function open(): Promise<void> {
    ownCity = (await screen.answer(store.get('userInfo')))?.defaultCity;
    show(ownCity);
  }

  async function signDistrict(): Promise<void> {
    // The list is read again only after a signing that reports success.
    if (await district.sign()) loadDistrict();
  }

  return {
    ...signingSequence(screen, hubStyle),
    open: () => void open(),
    comeBack: () => show(ownCity),
    show,
    signDistrict: () => untilBack(screen, signDistrict()),
  };
}

export type HubSteps = ReturnType<typeof hubSteps>;
