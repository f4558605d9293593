/*
 * Carries out the actions that the mission buttons name. `act` looks the name up in `actions` and
 * passes the entry on. Taking a prize or picking one up may end in `shown`, whose prize or code is
 * returned so that the caller can mount the matching dialog. Closing it clears that state and then
 * reloads.
 */
import { useState } from 'react';

import type { OfflineTakeCode, Prize, UserMissionStatus } from '@/api/missionRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenLife } from '@/app/useScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { customDataOf } from '@/missions/groups';
import type { JustDone } from '@/missions/JustDone';
import { loadPickUpCode, prizeReference } from '@/missions/pickUp';
import { openLottery, openPrizePage } from '@/missions/prizeAddress';
import { startsWithGift, takeOnce } from '@/missions/takePrize';

import { openTicketCode } from '../tickets/openTicketCode';

import type { MissionAction } from './missionButtons';

/** The rider's entry for a mission, or the status of the whole group. */
export type MissionEntry = Partial<
  Pick<UserMissionStatus, 'missionId' | 'customData' | 'prizeVoList'>
> & {
  /**
   * May be null as well as absent; `take` returns early on both.
   */
  missionGroupCode?: UserMissionStatus['missionGroupCode'] | null;
};

export type Act = (action: MissionAction, entry?: MissionEntry) => void | Promise<void>;

/** What the buttons of the missions do, and the dialog that they have opened. */
export function useMissionActions(reload: () => unknown, justDone: JustDone) {
  const screen = useScreenLife();
  // Each call replaces the whole object, so a prize and a code are not held at the same time.
  const [shown, setShown] = useState<{ prize?: Prize; code?: OfflineTakeCode }>({});

  // Tells whether a code came and its dialog was opened. `take` needs that answer to decide about
  // reloading.
  async function pickUp({ prizeVoList }: MissionEntry): Promise<boolean> {
    const code = await screen.whileOpen(loadPickUpCode(prizeReference(prizeVoList?.[0])));
    if (code) setShown({ code });
    return !!code;
  }

  async function take({ missionGroupCode, missionId }: MissionEntry): Promise<void> {
    // The loose comparison catches null and undefined but lets an id of 0 through.
    if (missionGroupCode == null || missionId == null) return;
    const taking = takeOnce(justDone, { missionGroupCode, missionId });
    const prizes = (await screen.whileOpen(taking))?.prizes;
    if (!prizes?.[0]) return;
    // A prize that is no gift has no code to fetch and is shown directly; the reload then follows
    // when its dialog is closed.
    if (!startsWithGift(prizes)) return setShown({ prize: prizes[0] });
    // The gift is taken even where its code did not come: the button must lead to that now.
    if (!(await pickUp({ prizeVoList: prizes }))) reload();
  }

  // The Record type demands a function for every MissionAction, so a new action without one does
  // not compile.
  const actions: Record<MissionAction, (entry: MissionEntry) => unknown> = {
    tellNotBought: () => toastUtil.message('当前未购买畅行包'),
    ride: (entry) => openTicketCode(customDataOf<{ cardNo: string }>(entry).cardNo, screen.closing),
    draw: ({ prizeVoList, missionGroupCode }) =>
      openLottery(prizeVoList?.[0], { missionGroupCode }),
    take,
    openHall: () => routerHelper.navigate('CollectionHallPage'),
    pickUp,
    openPrizePage: ({ prizeVoList }) => openPrizePage(prizeVoList?.[0]),
  };
  // An absent entry becomes {}, which the actions can destructure. `void` drops results such as
  // the boolean of pickUp, while a rejection still reaches the caller.
  const act: Act = async (action, entry = {}) => void (await actions[action](entry));

  const closeDialog = () => {
    setShown({});
    reload();
  };

  return { ...shown, act, closeDialog };
}
