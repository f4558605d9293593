import { isListed, listedOrigins } from '@/app/listedOrigins';
import type { ScreenLife } from '@/app/ScreenLife';
import type { HostedPageHandle } from '@/components/hosted/HostedPage';
import { originOf } from '@/utils/webAddress';

import { readBridgeMessage } from './BridgeMessage';
import type { PagePayments } from './PagePayments';
import type { Site } from './sites';

/** All that a stranger may ask for. */
const BACK = 'native_back_home';

type Page = Pick<HostedPageHandle, 'post'>;

/** The talk between one screen and the pages that it shows. */
export class Bridge {
  private page: Page | null = null;

  constructor(
    private readonly site: Site,
    private readonly screen: ScreenLife,
    private readonly payments: PagePayments,
  ) {}

  attach(page: Page | null): void {
    this.page = page;
  }

  /** Who hears it is decided as it arrives: the page may be another one by then. */
  async greet(): Promise<void> {
    const greeting = await this.site.greeting();
    if (greeting) this.page?.post(JSON.stringify(greeting), listedOrigins);
  }

  async receive(text: string, sender: string): Promise<void> {
    const message = readBridgeMessage(text);
    if (!message || !this.screen.isOpen()) return;
    const { action, data } = message;
    if (!Object.hasOwn(this.site.actions, action)) return;
    if (action !== BACK && !isListed(sender)) return;
    await this.site.actions[action]?.(data, {
      screen: this.screen,
      pay: (order) => this.payments.pay(order, (outcome) => this.tellPaid(outcome, sender)),
    });
  }

  private tellPaid(data: unknown, asker: string): void {
    this.page?.post(JSON.stringify({ action: 'pay_result', data }), [originOf(asker) ?? '']);
  }
}
