/*
 * Draws two tiles side by side, one for spending points on a draw and one for spending them in the
 * mall. It keeps no state: the `lottery` mission comes in with the page's loaded data, and a press
 * either navigates by route name or hands the mission's ids to `openDraw`. The price of a draw is
 * fixed text here, not read from the mission, so the two can differ.
 */
import type { Mission } from '@/api/missionRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';

import { Grid } from '../../kit/looks/Grid';
import { Panel } from '../../kit/looks/Panel';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { CampaignLink } from '../../kit/looks/CampaignLink';
import { texts } from '../../kit/looks/texts';
import { openDraw } from '../parts/openDraw';
import { OfferTile } from '../parts/OfferTile';

/** The points lottery and the points mall, each with the way to its records. */
export function SpendingPanel({ lottery }: { lottery?: Mission }) {
  // `lottery` is undefined when its group holds no mission, so the prize and both ids are read
  // with `?.` and may reach `openDraw` as undefined.
  const draw = () =>
    openDraw(lottery?.missionPrizes?.[0], {
      missionId: lottery?.missionId,
      groupCode: lottery?.missionGroupCode,
    });
  return (
    <Panel>
      <Grid perRow={2}>
        <OfferTile picture={imgs.yearEndPoints.gift2} name="积分抽奖">
          <Text style={[texts.note, texts.centred]}>每 500 积分可参与一次抽奖</Text>
          <CampaignPill label="去抽奖" onPress={draw} />
          <CampaignLink
            label="抽奖记录"
            onPress={() => routerHelper.navigate('MyPointsPrizesPage')}
          />
        </OfferTile>
        <OfferTile picture={imgs.yearEndPoints.gift1} name="积分商城">
          <CampaignPill label="兑换好礼" onPress={() => routerHelper.navigate('PointsMall')} />
          <CampaignLink label="兑换记录" onPress={() => routerHelper.navigate('ExchangeRecord')} />
        </OfferTile>
      </Grid>
    </Panel>
  );
}
