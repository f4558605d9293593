import { store } from '../store';

import type { ApproachingBus } from './approachingBuses';
import { broadcastSound } from './broadcastSound';
import { dueAnnouncement } from './dueAnnouncement';

/** Says what is due of each bus, and remembers it: nothing is said twice. */
export async function BlindVoice(buses: ApproachingBus[]): Promise<void> {
  const settings = await store.get('voiceBroadcast');
  const station = await store.get('voiceBroadcastSta');
  if (!settings || !station) return;

  const record = (await store.get('broadcastRecord')) ?? {};
  for (const approaching of buses) {
    const { busGps } = approaching.bus;
    const told = Number(record[busGps] ?? 0);
    const announcement = dueAnnouncement(approaching, settings, station.stationName, told);
    if (!announcement) continue;
    record[busGps] = announcement.level;
    broadcastSound.announce(announcement, settings);
  }
  await store.save('broadcastRecord', record);
}
