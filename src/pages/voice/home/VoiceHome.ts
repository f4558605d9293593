import type { NearbyStation } from '@/api/lineRecords';
import { startVoiceOnce } from '@/app/broadcast/startVoiceOnce';
import { buryingPoint } from '@/app/buryingPoint';
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { FAILED } from '@/components/loaded/LoadFailure';
import { msSince } from '@/utils/msSince';
import { Observed } from '@/utils/Observed';
import { Poll } from '@/utils/poll';
import type { Subscription } from '@/utils/subscription';

import { announcer } from './broadcast/announcer';
import { BroadcastChoice } from './broadcast/BroadcastChoice';
import { Favourites } from './broadcast/Favourites';
import { Prompts } from './Prompts';
import { stationCalls } from './stations/stationCalls';
import { VoiceStations } from './stations/VoiceStations';

/** Lets a tap through, and then none for a while. */
class Guard {
  private armedAt = -Infinity;

  constructor(private readonly ms: number) {}

  admits(): boolean {
    if (msSince(this.armedAt) < this.ms) return false;
    this.armedAt = Date.now();
    return true;
  }
}

const CYCLE_MS = 10_000;

async function recordVisit(): Promise<void> {
  if (await store.get('userId')) await buryingPoint('语音站牌首页', 1);
}

/** The voice mode's home tab at work: its cycle, and what the rider's taps do. */
export class VoiceHome {
  readonly prompts = new Prompts();
  readonly favourites = new Favourites();
  readonly broadcast = new BroadcastChoice(this.favourites, () => this.prompts.endProgress());
  readonly stations = new VoiceStations(stationCalls(), (shown) => {
    void this.reloadFavourites();
    return this.broadcast.check(shown);
  });
  /** Where the card that was reversed last leads now: both directions have the same name. */
  readonly reversal = new Observed<{ etName?: string }>({});
  isClosed = false;

  /** The newest step, until it has ended. */
  private step?: Promise<void>;
  // Steps that took longer than the period would overrule each other for ever.
  private readonly cycle = new Poll(() => void (this.step ?? this.takeStep()), CYCLE_MS);
  private readonly headerGuard = new Guard(5000);
  private readonly refreshGuard = new Guard(3000);
  private readonly reverseGuard = new Guard(1000);
  private subscriptions: Subscription[] = [];

  async start(): Promise<void> {
    announcer.end();
    this.subscriptions = [
      eventBus.addListener('userLogin', () => void this.reloadFavourites()),
      eventBus.addListener('userUpdata', () => void this.reloadFavourites()),
      eventBus.addListener('collectionUpdata', () => void this.reloadFavourites()),
      eventBus.addListener('editVoiceBroadcast', () => this.restart()),
      // The tab outlives this by a moment, in which nothing may start again.
      eventBus.addListener('closeVoiceBroadcas', () => {
        this.close();
        void store.delete('voiceBroadcastStation');
      }),
    ];
    // A login builds the tab anew, but the rider still stands on the same side of the street.
    const chosen = await store.get('voiceBroadcastStation');
    if (chosen) this.stations.keepDirection(chosen);
    if (!this.isClosed) this.restart();
  }

  close(): void {
    if (this.isClosed) return;
    this.isClosed = true;
    this.subscriptions.forEach((subscription) => subscription.remove());
    this.cycle.stop();
    this.stations.close();
    this.broadcast.close();
  }

  toggle = async (station: NearbyStation): Promise<void> => {
    this.stations.open(this.stations.isOpen(station) ? undefined : station);
    if (this.headerGuard.admits()) await this.stations.load();
  };

  fold = (): Promise<void> => {
    this.stations.open(undefined);
    return this.stations.load();
  };

  unfold = (station: NearbyStation): Promise<void> => {
    this.stations.open(station);
    return this.prompts.during('Loading...', () => this.stations.load());
  };

  switchBroadcast = (station: NearbyStation): Promise<void> =>
    this.prompts.during('修改播报中', async () => {
      if (!this.broadcast.isAt(station)) this.stations.open(station);
      await this.broadcast.switchAt(station);
      await this.askForRestart();
    });

  reverse = async (station: NearbyStation): Promise<void> => {
    if (!this.reverseGuard.admits()) return this.prompts.tell('您的操作频率太高');
    const namesake = this.stations.reverse(station);
    if (!namesake) return this.prompts.tell('此线路为单行线路');
    this.reversal.set({ etName: undefined });
    await this.prompts.during('换向中', async () => {
      if (!this.broadcast.isAt(namesake)) return this.stations.load();
      await this.broadcast.choose(namesake);
      await this.askForRestart();
    });
    await this.tellDestination(namesake);
  };

  refresh = (): void => {
    if (!this.refreshGuard.admits()) return this.prompts.tell('操作频繁');
    void startVoiceOnce();
    void this.askForRestart();
  };

  /** After a load that has failed. The toast of the first failure is not repeated, so this one is told. */
  retry = async (): Promise<void> => {
    await this.prompts.during('Loading...', async () => {
      await this.takeStep();
      await this.favourites.loaded;
    });
    const loads = [this.stations.state.current().load, this.favourites.state.current().now.state];
    if (loads.includes('failed')) this.prompts.tell(FAILED);
  };

  openSettings = (): void => {
    const { nearbyStationList: shown, lines } = this.stations.state.current();
    const station = shown.find((one) => this.broadcast.isAt(one)) ?? shown[0];
    if (!station) return this.prompts.tell('未设置播报站点');
    const stationLine = lines[station.stationZhpid] ?? [];
    routerHelper.navigate({ name: 'VoiceSetPage', params: { station, stationLine } });
  };

  leaveVoiceMode = (): void => {
    if (this.isClosed) return;
    eventBus.emit('closeOldVoiceBroadcas');
    eventBus.emit('closeVoiceBroadcas');
  };

  private async tellDestination(station: NearbyStation): Promise<void> {
    const isCurrent = () => !this.isClosed && this.stations.isShown(station);
    const etName = isCurrent() ? await this.stations.destinationOf(station) : undefined;
    if (isCurrent()) this.reversal.set({ etName });
  }

  /** Ends with the step that it brings about. */
  private async askForRestart(): Promise<void> {
    eventBus.emit('editVoiceBroadcast');
    await this.step;
  }

  private restart(): void {
    this.broadcast.startAnew();
    void this.takeStep();
    void recordVisit();
    this.cycle.start();
  }

  private async reloadFavourites(): Promise<void> {
    await this.favourites.reload();
    await this.broadcast.checkLines();
  }

  private takeStep(): Promise<void> {
    const step = this.locateAndLoad().finally(() => {
      if (this.step === step) this.step = undefined;
    });
    this.step = step;
    return step;
  }

  private async locateAndLoad(): Promise<void> {
    if (await this.stations.loadAroundRider()) return;
    // Without a fix the cards stay, and what the rider chose on them still has to start.
    const { nearbyStationList: shown } = this.stations.state.current();
    if (shown.length > 0) await this.broadcast.check(shown);
  }
}
