const screens = {
  ElderlyProtocolPage: '申请敬老乘车码',
  ElderlyCardDetailPage: '我的敬老乘车码',
  NursingGuidePage: '家庭卡',
};

/** Banners for the home tab: nothing else leads to these screens. */
export const cardEntries = Object.entries(screens).map(([name, advertName], index) => ({
  id: 120 + index,
  coverImgContent: `/images/${name}.png`,
  material: { detailType: 3, advertName, custom: JSON.stringify({ name }) },
}));
