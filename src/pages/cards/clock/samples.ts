/** No server tells of clock-ins yet: the screen and its map show these. */
export const samples = {
  region: '中国 · 澈港市',
  district: '湖滨区',
  station: '市民广场',
  /** Administrative codes of the districts on the map. */
  adcodes: ['300001', '300002', '300003'],
};
