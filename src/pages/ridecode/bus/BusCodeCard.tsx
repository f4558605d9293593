/*
 * Draws the bus code card from the state and actions that useCode makes of busCode. Until a
 * channel of a known kind is there, the card holds a spinner, a retry button or the step to open a
 * channel, as `next` says. After that it shows the code square, its actions and a bar that offers
 * other channels.
 */
import { useEffect } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useEvent } from '@/app/useEvent';
import { imgs } from '@/assets/imgs';
import { homeCity } from '@/codes/cities';
import { useCode } from '@/codes/useCode';
import { blockScreenshots } from '@/codes/whileShown';

import { CardActions, refreshAction, ridesAction } from '../shared/CardActions';
import { CodeCard } from '../shared/CodeCard';
import { CodeSquare } from '../shared/CodeSquare';
import { FirstStep } from '../shared/FirstStep';
import { PayBar } from '../shared/PayBar';
import { payWayOf } from '../shared/payWays';
import { Retry } from '../shared/Retry';
import { Waiting } from '../shared/Waiting';

import { busCode, nothingYet } from './busCode';

/** The code that opens the home city's buses, and the channel that pays for the ride. */
export function BusCodeCard() {
  const bus = useCode(busCode, nothingYet);
  // The event searches for the default channel again, just as the retry button does.
  useEvent('changePayChannel', bus.choose);
  // Passed as the effect itself, so what it returns is the cleanup at unmount.
  useEffect(blockScreenshots, []);

  // Undefined without a channel and also for a kind that payWayOf doesn't know; both take the
  // branch below.
  const way = bus.channel && payWayOf(bus.channel);
  if (!way) {
    return (
      <CodeCard logo={homeCity.logo}>
        {bus.next === 'wait' && <Waiting />}
        {bus.next === 'retry' && <Retry onPress={bus.choose} />}
        {bus.next === 'openChannel' && (
          <FirstStep
            title="授权后刷乘车码"
            text="您尚未开通支付方式，将无法正常使用澈港公交乘车码！"
            action="去开通"
            onPress={() => routerHelper.navigate('OpenSaasPage')}
          />
        )}
      </CodeCard>
    );
  }
  // A known channel wins over `next`: it stays drawn while a new search runs.
  return (
    <>
      <CodeCard logo={homeCity.logo}>
        <CodeSquare
          hex={bus.hex}
          logo={imgs.home.png_logo}
          empty={bus.hasFailed ? '获取二维码失败' : '正在获取二维码'}
        />
        <CardActions
          actions={[
            refreshAction(bus.refresh),
            ridesAction(() => routerHelper.navigate('RideRecordPage')),
          ]}
        />
      </CodeCard>
      <PayBar way={way} onPress={bus.offerChannels} />
    </>
  );
}
