/*
 * Lists a partner's ride offers in a grid and sends the rider to the address that belongs to the
 * tapped one. The offers come from a single mission group, loaded without the rider's state, so
 * the page cannot tell which were claimed before. A tap is first recorded for statistics and only
 * then opens the partner's page.
 */
import type { Mission } from '@/api/missionRecords';
import { buryingPoint } from '@/app/buryingPoint';
import { openOrTell } from '@/app/openOrTell';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { isNoGroup, picturesOf } from '@/missions/groups';
import { loadGroupAlone } from '@/missions/loadGroup';

import { missionsOf } from '../../kit/groupView';
import { CampaignPage } from '../../kit/looks/CampaignPage';
import { Grid } from '../../kit/looks/Grid';
import { Panel } from '../../kit/looks/Panel';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { useCampaign } from '../../kit/useCampaign';
import { RulesPanel } from '../../kit/looks/RulesPanel';
import { OfferTile } from '../parts/OfferTile';
import { themes } from '../themes';

const GROUP = 48;
const CLICK = 2;

/** A ride-hailing partner's offers, which are claimed on the partner's own pages. */
export function DidiCouponPage() {
  const feed = useCampaign({ load: () => loadGroupAlone(GROUP) });
  const screen = useScreenLife();

  const claim = async ({ codeDicJs }: Mission) => {
    // Both the event name and the address come from codeDicJs; an offer without it ignores the
    // tap.
    if (!codeDicJs) return;
    // The cast checks nothing at run time. An offer without an address is still recorded, but
    // opens nothing.
    const { name = '', url } = codeDicJs as { name?: string; url?: string };
    await buryingPoint(`营销-${name}`, CLICK);
    // Recording takes time, and the rider may have moved on meanwhile. Asking here, after the
    // wait, keeps the partner's page from opening over another screen.
    if (url && screen.isOnTop()) await openOrTell(url);
  };

  return (
    <CampaignPage theme={themes.coupon} scene={imgs.didiCoupon.dbj} feed={feed} isNone={isNoGroup}>
      {(group) => (
        <>
          <Panel>
            <Grid perRow={2}>
              {missionsOf(group).map((offer) => (
                <OfferTile
                  key={offer.missionId}
                  picture={picturesOf(offer)[0]}
                  name={offer.missionName}
                >
                  <CampaignPill
                    label="立即领取"
                    name={`立即领取${offer.missionName ?? ''}`}
                    onPress={() => claim(offer)}
                  />
                </OfferTile>
              ))}
            </Grid>
          </Panel>
          <RulesPanel title="优惠说明" html={group.groupRoleDesc} keepsPictures />
        </>
      )}
    </CampaignPage>
  );
}
