export { AdvertBanner as AdvertBannerView } from './standIn/AdvertBox';
