/*
 * Draws the three parts of the weekly pass panel: the offer with its button, what the pass is good
 * for, and a fixed note on a discount. The first two read the same product, which is undefined
 * until the offer has loaded, so each value has a blank to fall back on. The page decides whether
 * the rider may buy and says so by passing `onBuyTicket` or leaving it out.
 */
import { StyleSheet, View } from 'react-native';

import type { DayTicketProduct } from '@/api/ticketRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { Loadable } from '@/components/loaded/useLoad';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { Accent } from '../kit/looks/Accent';
import { Inset, Part } from '../kit/looks/Panel';
import { CampaignPill } from '../kit/looks/CampaignPill';
import { texts } from '../kit/looks/texts';
import { Tiles } from '../kit/looks/Tiles';

import { theme } from './theme';

type WithPass = { selTicket?: DayTicketProduct };

const showPurchased = () => routerHelper.navigate('PurchasedTicketPage');

type TaskProps = WithPass & { of: Loadable<unknown>; onBuyTicket?: () => void };

/** Without `onBuyTicket` the rider may not buy, and is led to the passes that they have. */
export function WeeklyTaskComponent({ of, selTicket, onBuyTicket }: TaskProps) {
  // The label is a list parted by commas. "a,,b" gives two tags, and a missing label gives none.
  // Tags may repeat, so their place serves as the key.
  const tags = selTicket?.label?.split(',').filter(Boolean) ?? [];
  // `Part` wraps the product's details alone. The button stands beside it and stays in reach while
  // the offer loads or after it has failed.
  return (
    <Inset>
      <View style={texts.row}>
        <View style={texts.fill}>
          <Part of={of}>
            <Text style={texts.strong}>{selTicket?.ticketTypeName}</Text>
            <View style={styles.wrapping}>
              {tags.map((tag, at) => (
                <Tag key={at} text={tag} colour={theme.accent} />
              ))}
            </View>
            {selTicket && <Prices {...selTicket} />}
          </Part>
        </View>
        {onBuyTicket ? (
          <CampaignPill label="去购买" onPress={onBuyTicket} />
        ) : (
          <CampaignPill label="去查看" name="去查看已购客票" onPress={showPurchased} />
        )}
      </View>
    </Inset>
  );
}

/**
 * Used above its declaration, which works because it is looked up at render time. The check
 * against null keeps an original price of 0 visible, where a plain truth test would drop it. The
 * spoken label says that this is the old price, which a line through the text does not tell a
 * listener.
 */
const Prices = ({ truePrice, originalPrice }: DayTicketProduct) => (
  <View style={styles.wrapping}>
    <Accent style={texts.figure}>￥{truePrice}</Accent>
    {originalPrice != null && (
      <Text style={[texts.note, styles.struck]} aria-label={`原价￥${originalPrice}`}>
        ￥{originalPrice}
      </Text>
    )}
  </View>
);

export function WeeklyPassComponent({ selTicket }: WithPass) {
  const { validDay, ridingNum } = selTicket ?? {};
  // Seven days read as 168 hours. Without a value the hours stay blank; `Number(undefined)` would
  // put NaN on the page.
  const hours = validDay == null ? '' : 24 * Number(validDay);
  // Each fragment makes one child of `Tiles`, so a figure and its caption stay together.
  return (
    <Tiles>
      <>
        <Accent
          style={[texts.strong, texts.centred]}
        >{`${validDay ?? ''}天（${hours}小时）`}</Accent>
        <Text style={texts.note}>有效期</Text>
      </>
      <>
        <Accent>{`${ridingNum ?? ''}次`}</Accent>
        <Text style={texts.note}>免费乘车</Text>
      </>
    </Tiles>
  );
}

/**
 * Depends on no data, so it looks the same whether or not the offer has loaded.
 */
export const DiscountComponent = () => (
  <Inset>
    <Accent>vuv专享优惠</Accent>
    <Text style={texts.plain}>储值后乘车即享 85 折优惠</Text>
  </Inset>
);

const styles = StyleSheet.create({
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: s(6) },
  struck: { textDecorationLine: 'line-through' },
});
