import type { NearbyStation } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';
import { defaultVoiceBroadcast } from '@/app/broadcast/initVoiceBroadcastSettings';
import type { BroadcastLine } from '@/app/events';
import { store } from '@/app/store';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { ALL_LINES, FAVOURITE_LINES } from '../../broadcastTypes';

import { announcer } from './announcer';
import { broadcastLines, confirmation } from './broadcastLines';
import type { Favourites } from './Favourites';

interface Broadcast {
  station: NearbyStation;
  broadcastType: number;
  lines: BroadcastLine[];
  /** False for favourites that could not be had. */
  areKnown: boolean;
}

const readSettings = async () => (await store.get('voiceBroadcast')) ?? defaultVoiceBroadcast;

const named = (stations: NearbyStation[], name?: string | null) =>
  stations.find(({ stationName }) => stationName === name);

const idsOf = (lines: BroadcastLine[]) =>
  lines
    .map(({ lineUuid }) => lineUuid)
    .sort()
    .join();

/** Chooses the station and the lines to announce, and starts and ends the broadcast. */
export class BroadcastChoice {
  /** What was confirmed to the rider last. */
  readonly state = new Observed<{ running?: Broadcast }>({});
  /** The next stations shown start a broadcast, whatever runs now. */
  private isDue = true;
  private readonly starts = new Latest();

  constructor(
    private readonly favourites: Favourites,
    private readonly onStarted: () => void,
  ) {}

  isAt({ stationName }: NearbyStation): boolean {
    return stationName === this.state.current().running?.station.stationName;
  }

  /** Follows the stations shown. While they fit the broadcast that runs, nothing changes. */
  async check(shown: NearbyStation[]): Promise<void> {
    const [nearest] = shown;
    if (!nearest) return this.pause();
    const { running } = this.state.current();
    const card = this.isDue ? undefined : named(shown, running?.station.stationName);
    if (card && running && this.fits(running, card)) return;

    this.startAnew();
    const isCurrent = this.starts.begin();
    const chosen = await store.get('voiceBroadcastStation');
    await this.startAt(card ?? named(shown, chosen?.stationName) ?? nearest, isCurrent);
  }

  /** The favourites may have changed, and with them the lines. */
  async checkLines(): Promise<void> {
    const { running } = this.state.current();
    if (running && !this.isDue) await this.check([running.station]);
  }

  /** A start under way has read what no longer holds. */
  startAnew(): void {
    this.isDue = true;
    this.starts.cancel();
  }

  /** The rider wants this station. The buses of the last one would mislead from now on. */
  async choose(station: NearbyStation): Promise<void> {
    this.pause();
    await store.save('voiceBroadcastStation', station);
  }

  /** On the station announced it flips between all lines and favourites; another gets all lines. */
  async switchAt(station: NearbyStation): Promise<void> {
    const isAt = this.isAt(station);
    const hadAll = isAt && this.state.current().running?.broadcastType === ALL_LINES;
    const broadcastType = hadAll ? FAVOURITE_LINES : ALL_LINES;
    await store.save('voiceBroadcast', { ...(await readSettings()), broadcastType });
    if (!isAt) await this.choose(station);
  }

  close(): void {
    this.starts.close();
    announcer.end();
  }

  private fits(
    { station, broadcastType, lines, areKnown }: Broadcast,
    card: NearbyStation,
  ): boolean {
    if (!sameCode(card.stationZhpid, station.stationZhpid)) return false;
    if (!areKnown && this.favourites.known()) return false;
    return idsOf(this.linesAt(station, broadcastType)) === idsOf(lines);
  }

  private linesAt(station: NearbyStation, broadcastType: number): BroadcastLine[] {
    return broadcastLines(station, broadcastType, this.favourites.known() ?? []);
  }

  private async startAt(station: NearbyStation, isCurrent: () => boolean): Promise<void> {
    const { broadcastType, speakspeed } = await readSettings();
    if (broadcastType !== ALL_LINES) await this.favourites.loaded;
    if (!isCurrent()) return;
    const lines = this.linesAt(station, broadcastType);
    const areKnown = broadcastType === ALL_LINES || !!this.favourites.known();
    await announcer.prepare(station, lines);
    if (!isCurrent()) return;

    this.isDue = false;
    announcer.start(
      lines,
      confirmation(station.stationName ?? '', broadcastType, lines, areKnown),
      String(speakspeed),
    );
    this.state.set({ running: { station, broadcastType, lines, areKnown } });
    this.onStarted();
  }

  /** Until a station is near, or the chosen one has been loaded. */
  private pause(): void {
    this.startAnew();
    this.state.set({ running: undefined });
    announcer.pause();
  }
}
