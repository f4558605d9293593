/*
 * Collects what the rider knows of a ride that was not picked from a list: its type, the line, the
 * date and time, and either a card number or the app used, as `isByCard` decides. It holds no
 * state and writes through the form's `change`. The card number brings its own `onChangeText`,
 * which replaces the one in `TypedField` and drops all but digits, so '30-00' is drafted as
 * '3000'. Date and time stay two texts here and are joined only when the application is built.
 */
import { Image, StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { terminalList } from '../../shared/terminalList';
import { tradeTypes } from '../shared/refundWords';
import { fieldStyles } from '../shared/Section';

import { MomentField, PickedField, TypedField } from './fields';
import { LONGEST_CARD_NO } from './formChecks';
import type { DraftProps } from './RefundDraft';

/** The apps whose rides this operator refunds. */
const APPS = ['1', '2', '3', '4', '5', '7'];

/** In place of a listed trip: the rider describes the ride. */
export const RideFields = ({ isByCard, ...form }: DraftProps & { isByCard: boolean }) => (
  <>
    <PickedField
      {...form}
      name="tradeType"
      label="线路类型"
      words={tradeTypes}
      codes={['1', '2']}
    />
    {isByCard ? (
      <TypedField
        {...form}
        name="cardNo"
        label="卡号"
        numeric
        maxLength={LONGEST_CARD_NO}
        onChangeText={(text) => form.change({ cardNo: text.replace(/\D/g, '') })}
        aside={<SampleLink />}
      />
    ) : (
      <PickedField {...form} name="terminal" label="使用APP" words={terminalList} codes={APPS} />
    )}
    <TypedField {...form} name="lineName" label="乘车线路" />
    <MomentField {...form} name="ridingTimeDate" label="乘车日期" mode="date" />
    <MomentField {...form} name="ridingTimeTime" label="乘车时间" mode="time" />
  </>
);

/**
 * Stands beside the card number as its `aside`. It goes on by `navigate`, not `replace`, so the
 * rider can come back to the form.
 */
const SampleLink = () => (
  <Button
    label="查看示意图"
    role="link"
    onPress={() => routerHelper.navigate('RefundCardDemoPage')}
    style={fieldStyles.linkArea}
  >
    <Image source={imgs.refund.tip_icon} style={styles.icon} />
    <Text style={fieldStyles.link}>查看示意图</Text>
  </Button>
);

const styles = StyleSheet.create({ icon: { width: s(14), height: s(14) } });
