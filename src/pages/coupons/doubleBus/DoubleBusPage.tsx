/*
 * Offers the pass for sale and shows the missions and prizes that belong to it. The missions and
 * the pass are loaded separately, and the missions' reload is shared with the purchase and the
 * mission actions, so either can renew the list. A buy tap opens the sheet only while the group is
 * running. The prize and code dialogs show whatever useMissionActions currently holds.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Loaded } from '@/components/loaded/Loaded';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { toastUtil } from '@/components/overlay/toast';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { useHeaderGround } from '@/components/useHeaderGround';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { isRunning, type Group } from '@/missions/groups';
import { loadGroup } from '@/missions/loadGroup';
import { useDeeds } from '@/missions/useDeeds';
import { s } from '@/utils/scaleSize';

import { PassSheet } from '../pass/PassSheet';
import { usePassOffer, usePassPurchase, type PassKind } from '../pass/usePass';

import { GroupPrize, PassBlock, RibbonPanel } from './blocks';
import { MissionCards } from './MissionCards';
import { PickupCodeDialog, PrizeRewardDialog } from './prizeDialogs';
import { useMissionActions } from './useMissionActions';

/**
 * One object outside the component, so the hook gets the same one on each render.
 */
const PASS: PassKind = { ticketTypeNo: '0034', ticketType: '2' };

/**
 * Also kept outside, so that useDeeds is given the same loader each time.
 */
const loadMissions = () => loadGroup(34);

const RecordsButton = () => (
  <Button
    label="购买记录"
    onPress={() => routerHelper.navigate('DoubleBusRecordsPage')}
    style={styles.records}
  >
    <Text style={styles.recordsText}>购买记录</Text>
  </Button>
);

/** Sells the double-decker pass, and hands out the prizes that come with it. */
export function DoubleBusPage() {
  // What is left after taking out justDone is the load state itself, which is passed to Loaded
  // further down.
  const { justDone, ...missions } = useDeeds(loadMissions);
  const { now, reload } = missions;
  useReload(reload);
  const pass = usePassOffer(PASS);
  // Needs the offer from the line above and the missions' reload, so it has to come after both.
  const buy = usePassPurchase(pass, reload);
  const { act, prize, code, closeDialog } = useMissionActions(reload, justDone);
  const [isBuying, setIsBuying] = useState(false);
  // The two parts belong together: `scrolling` goes to the scroll view and `ground` to the header.
  // With one left out, the header could not follow the scrolling.
  const { ground, scrolling } = useHeaderGround(colors.primary);
  const pictures = imgs.doubleBus;
  // An empty group stands in until the missions are there, so the pass block can be drawn without
  // waiting.
  const group: Group = now.state === 'there' ? now.value.group : {};

  // The check is made at the tap, against the group as last loaded. Outside the running time a
  // message appears and the sheet stays closed.
  const openSheet = () =>
    isRunning(group) ? setIsBuying(true) : toastUtil.message('当前不在活动时间范围内');

  // The pass block stands outside Loaded, so it remains visible while the missions load or if they
  // fail. The prize and the rules need the loaded group and appear with it; missing rules text is
  // replaced by an empty paragraph. The sheet is always mounted and told whether to show, whereas
  // the two dialogs are mounted only while they have something to show.
  return (
    <View style={styles.page}>
      <MyHeader
        leftIconType="circle"
        statusBarStyle="light-content"
        rightView={<RecordsButton />}
        style={[styles.header, ground]}
      />
      <ScrollView
        {...scrolling}
        bounces={false}
        overScrollMode="never"
        contentContainerStyle={styles.content}
      >
        <RemoteImage source={pictures.bj} style={styles.ground} />
        <Mark source={pictures.title} width={s(300)} height={s(84)} />
        <Mark source={pictures.people} width={s(200)} height={s(60)} />
        <PassBlock group={group} offer={pass.offer} onBuy={openSheet} />
        <RibbonPanel title="畅行任务" picture={pictures.progress_title}>
          <Loaded of={missions} small>
            {(loaded) => <MissionCards {...loaded} act={act} />}
          </Loaded>
        </RibbonPanel>
        {now.state === 'there' && (
          <>
            <GroupPrize status={now.value.status} act={act} />
            <RibbonPanel title="活动规则" picture={pictures.rule_title}>
              <WebViewHtmlView content={group.groupRoleDesc || '<p></p>'} keepsPictures />
            </RibbonPanel>
          </>
        )}
        <Mark source={pictures.bridge} width={s(375)} height={s(120)} />
      </ScrollView>
      <PassSheet
        visible={isBuying}
        product={pass.product}
        buy={buy}
        onClose={() => setIsBuying(false)}
      />
      {prize && <PrizeRewardDialog infoData={prize} closeFun={closeDialog} />}
      {code && <PickupCodeDialog infoData={code} closeFun={closeDialog} />}
    </View>
  );
}

/**
 * The header floats over the scroll view, so the content starts s(92) down to clear it. The ground
 * picture is positioned absolutely and takes up no room; as the first child it lies beneath the
 * blocks that follow.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primary },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  records: { minHeight: s(44), justifyContent: 'center', paddingRight: s(15) },
  recordsText: {
    paddingHorizontal: s(12),
    paddingVertical: s(5),
    borderRadius: s(16),
    overflow: 'hidden',
    fontSize: s(13),
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  content: { alignItems: 'center', paddingTop: s(92) },
  ground: { position: 'absolute', top: 0, width: s(375), height: s(420) },
});
