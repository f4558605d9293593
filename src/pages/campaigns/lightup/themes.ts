import { theme } from '../kit/looks/CampaignTheme';

// prettier-ignore
export const themes = {
  newYear: theme('新春点亮澈港', 'fireworks', ['#B5121B', '#FBE3D6', '#B5121B', '#FFF3EA', '#FFCF70']),
  janHalf: theme('元宵集徽章', 'lanterns', ['#35276B', '#E9E3F7', '#5A3FB0', '#F5F1FD', '#FFCB5C']),
  bridges: theme('八桥好风景', 'filled/cloud', ['#2273B8', '#DDEEFA', '#1B68AB', '#EFF7FD', '#FFDD94']),
  begonia: theme('海棠花开时', 'blossoms', ['#C9506F', '#FCE6EA', '#B63A5C', '#FFF3F5', '#FFD27F']),
  labour: theme('五一畅游澈港', 'filled/balloon', ['#D9590F', '#FDEBD7', '#C24A06', '#FFF6EB', '#FFD98A']),
  clockIn520: theme('520 为爱打卡', 'filled/heart', ['#9C3A9E', '#F6E3F5', '#8E2F91', '#FCF2FB', '#FFBFD3']),
  dragonBoat: theme('端午乘风行', 'boat', ['#1C7F5C', '#DFF2E6', '#17724F', '#F0F9F2', '#F6DB7E']),
  razodeCar: theme('点亮公交车', 'filled/star', ['#17406F', '#DFE8F4', '#1E5496', '#F0F5FB', '#FFD25E']),
  clockRazode: theme('打卡赢典藏', 'filled/sparkles', ['#0E7680', '#DAF0F0', '#0B6B75', '#EEF9F9', '#FFDA85']),
};
