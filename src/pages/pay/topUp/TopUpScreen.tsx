/*
 * Lays out the top-up: the amount and the instructions scroll, while the banner and the bar with
 * the confirm button stay below them. A tap on a preset goes to steps.choose, which draws the new
 * amount back into this component. steps.confirm then opens the dialog of pay apps. The amount
 * belongs to the steps; the component's own state is just whether the banner shows.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { RichTextPart } from '@/app/richText/RichTextPart';
import { useRichText } from '@/app/richText/useRichText';
import { useSteps } from '@/app/useScreenLife';
import { BannerAd } from '@/components/adverts/BannerAd';
import { MyHeader } from '@/components/MyHeader';
import { colors } from '@/components/theme';
import type { PayApp } from '@/platform/payApps';
import { AdvertisingSpaceID } from '@/utils/enums';
import { s } from '@/utils/scaleSize';

import { TermsBar, walletArticle } from '../shared/TermsBar';

import { AmountChoice } from './AmountChoice';
import { methodDialog } from './methodDialog';
import { topUpSteps } from './topUpSteps';

/**
 * One text names both the article shown on the page and the entry among the terms, so the two
 * cannot drift apart.
 */
const INSTRUCTIONS = '充值说明';

/** Puts money in the wallet through one of `apps`, which are offered in this order. */
export function TopUpScreen({ apps }: { apps: PayApp[] }) {
  // The steps get a function that builds the dialog, so they need not know which apps are offered.
  // The empty amount matches the one the steps start with and keeps the confirm button disabled.
  const [{ amount }, steps] = useSteps(
    (screen, draw) => topUpSteps(screen, draw, (onChoose) => methodDialog(apps, onChoose)),
    { amount: '' },
  );
  const instructions = useRichText(walletArticle(INSTRUCTIONS));
  // A closed banner stays away for as long as this screen is mounted.
  const [showsBanner, setShowsBanner] = useState(true);
  return (
    <View style={styles.page}>
      <MyHeader title="充值" leftIconType="circle" />
      <ScrollView>
        <AmountChoice amount={amount} onChoose={steps.choose} />
        <View style={styles.instructions}>
          <RichTextPart of={instructions} />
        </View>
      </ScrollView>
      {showsBanner && (
        <View style={styles.banner}>
          <BannerAd
            locationId={AdvertisingSpaceID.purseBanner}
            onFeedAdClose={() => setShowsBanner(false)}
          />
        </View>
      )}
      <TermsBar
        title="确认充值"
        disabled={!amount}
        onPress={steps.confirm}
        consent="点击金额发起支付即代表您已同意以下协议"
        terms={['服务协议', INSTRUCTIONS]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  instructions: { paddingHorizontal: s(16) },
  /** What scrolls fades out above it: no line is cut in its middle. */
  banner: {
    alignItems: 'center',
    paddingBottom: s(8),
    backgroundColor: colors.surface,
    boxShadow: `0 ${-s(10)}px ${s(10)}px ${colors.surface}`,
  },
});
