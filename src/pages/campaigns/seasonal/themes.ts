import { theme } from '../kit/looks/CampaignTheme';

// prettier-ignore
export const themes = {
  egg: theme('连续签到赢好礼', 'filled/egg', ['#C8362B', '#FDE9D9', '#B52A20', '#FFF5EC', '#FFD27A']),
  charm: theme('魅力女神节', 'filled/flower', ['#C93F7C', '#FDE4EE', '#B32C69', '#FFF2F7', '#FFD6A0']),
  musicDay: theme('音乐广播生日会', 'music', ['#5B2C9C', '#EFE4FA', '#C42A7B', '#FAF2FC', '#FFC8E4']),
  coupon: theme('打车券天天领', 'filled/ticket', ['#D85A14', '#FEEBDA', '#BF4A0A', '#FFF6ED', '#FFE09A']),
  museum: theme('博物馆寻宝记', 'filled/puzzle', ['#6B4226', '#F1E4CF', '#7A4A26', '#FBF4E6', '#E9C27A']),
  fair: theme('农交会惊喜盲盒', 'wheat', ['#4F7F2A', '#EEF3D9', '#8A5A22', '#FBF7E8', '#F7D774']),
  yearEnd: theme('年终积分盛典', 'filled/coin-yuan', ['#C9451A', '#FDE8D4', '#C2470A', '#FFF4E8', '#FFD27A']),
  questionnaire: theme('问卷调查', 'filled/message', ['#2A66B8', '#E1ECFA', '#235CA8', '#F1F6FD', '#FFDF9A']),
};
