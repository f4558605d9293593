/*
 * Turns campaigns into adverts that carry a banner picture and, as JSON in `custom`, the
 * campaign's route.
 */
import type { Campaign } from './Campaign';
import { banner } from './artwork';
import { campaigns } from './campaigns';
import { drawn } from './drawn';
import { razodeCar } from './lightup/razodeCar';

/**
 * The id follows the place in `campaigns`: the first gets 100, and a twenty-first would get 120,
 * where the ids of `cardEntries` begin.
 */
const advertOf = (campaign: Campaign) => ({
  id: 100 + campaigns.indexOf(campaign),
  coverImgContent: drawn(`${campaign.route}-banner`, () => banner(campaign.theme)),
  material: {
    detailType: 3,
    advertName: campaign.theme.title,
    custom: JSON.stringify({ name: campaign.route }),
  },
});

export const campaignAdverts = campaigns.map(advertOf);

/** It needs neither a ride nor a position. */
export const homeCampaignAdvert = advertOf(razodeCar);
