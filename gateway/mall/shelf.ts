import { pictures, type GoodsData, type VariantData } from './GoodsData';

/** In minutes. */
export const DAY = 24 * 60;

type Row = [
  goodsId: number,
  goodsName: string,
  picture: string,
  cost: Pick<VariantData, 'price' | 'point'>,
  marketPrice: number,
  more?: Partial<GoodsData>,
];

/** The goods of one category. Each has a single variant unless it says so. */
export const shelf = (categoryCode: string, way: GoodsData['way'], rows: Row[]): GoodsData[] =>
  rows.map(([goodsId, goodsName, picture, cost, marketPrice, more]) => ({
    ...{ goodsId, goodsName, categoryCode, way },
    pictures: pictures(picture),
    variants: [{ ...cost, marketPrice, stock: 200 }],
    ...more,
  }));

/** A quota whose window is open. */
export const running = (count: number): GoodsData['quota'] => ({
  count,
  minutes: [-DAY, 30 * DAY],
});
