/*
 * Lists the ways to earn in the fortune campaign, as two panels: one for cards, one for points.
 * Both are built from `TaskCard`, and share the riding texts and `InvitingCard`, so a change there
 * shows in both. `CardTasks` reads its progress from the state through `tasksOf`, and `StepPill`
 * turns a step into a button. What a tap does comes from the parent; the link to the invitation
 * details is the exception and navigates by itself.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import type { Loadable } from '@/components/loaded/useLoad';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { Inset, Panel, Part } from '../kit/looks/Panel';
import { SquarePicture } from '../kit/looks/SquarePicture';
import { CampaignPill, type CampaignPillProps } from '../kit/looks/CampaignPill';
import { CampaignLink } from '../kit/looks/CampaignLink';
import { texts } from '../kit/looks/texts';
import { LightUpProgressBar } from '../kit/missions/LightUpProgressBar';

import { tasksOf, type CountedTask, type FortuneState } from './fortuneView';
import { theme } from './theme';

type Tap = () => void | Promise<void>;

interface Taps {
  onRide: Tap;
  onInvite: Tap;
}

interface CardProps {
  /**
   * Typed by the keys of the picture set, so a misspelt icon fails the type check instead of
   * drawing nothing.
   */
  icon: keyof typeof imgs.erliuYearAct;
  name: string;
  tag: string;
  reward: string;
  children: ReactNode;
}

const TaskCard = ({ icon, name, tag, reward, children }: CardProps) => (
  <Inset>
    <View style={texts.row}>
      <SquarePicture picture={imgs.erliuYearAct[icon]} size={s(40)} />
      <View style={texts.fill}>
        <View style={texts.row}>
          <Text style={[texts.strong, texts.fill]}>{name}</Text>
          <Tag text={tag} colour={theme.accent} />
        </View>
        <Text style={texts.note}>{reward}</Text>
      </View>
    </View>
    {children}
  </Inset>
);

/**
 * A counted task has three looks: done for today gives a grey pill without a handler, another step
 * gives the button as passed in, and no step draws no pill.
 */
function StepPill({ step, ...button }: CampaignPillProps & Pick<CountedTask, 'step'>) {
  if (step === 'doneToday') return <CampaignPill label="明天再来" tone="grey" />;
  return step && <CampaignPill {...button} />;
}

/**
 * `as const` keeps the icon a literal; widened to string it would no longer fit the `icon` prop.
 */
const RIDING = { icon: 'cc_fs', name: '使用乘车码乘坐公交' } as const;
const ONE_CARD = '随机获得1个"福"字';

/**
 * The visible label is the same in both panels, so the goal goes into the pill's name to tell them
 * apart: "立即邀请，得福卡" against "立即邀请，得福气值".
 */
const InvitingCard = (props: { reward: string; goal: string; onInvite: Tap }) => (
  <TaskCard icon="yq_fs" name="成功邀请新用户注册" tag="不限次数" reward={props.reward}>
    <View>
      <CampaignPill label="立即邀请" name={`立即邀请，${props.goal}`} onPress={props.onInvite} />
      <CampaignLink
        label="邀请明细"
        onPress={() => routerHelper.navigate('ErliuInvitationDetailsPage')}
      />
    </View>
  </TaskCard>
);

interface CardTasksProps extends Taps {
  of: Loadable<unknown>;
  state: FortuneState;
  onSignIn: Tap;
  onShare: Tap;
}

/**
 * The riding pill stands outside its `Part` and the sign-in pill inside, so only the latter is
 * bound to the load state in `of`. Sharing has no counter, just done or not done.
 */
export function CardTasks(props: CardTasksProps) {
  const { rides, signIn, isShared } = tasksOf(props.state);
  return (
    <Panel title="福卡获取方式">
      <TaskCard {...RIDING} tag="每日最多2次" reward={ONE_CARD}>
        <Part of={props.of}>
          <LightUpProgressBar title="今日完成:" {...rides} />
        </Part>
        <StepPill
          step={rides.step}
          label="使用乘车码"
          name="使用乘车码，得福卡"
          onPress={props.onRide}
        />
      </TaskCard>
      <TaskCard
        icon="qd_fs"
        name="每日签到"
        tag="需连续签到"
        reward={`${ONE_CARD}连续7天额外加赠2个`}
      >
        <Part of={props.of}>
          <LightUpProgressBar title="本轮签到:" {...signIn} />
          <StepPill step={signIn.step} label="立即签到" onPress={props.onSignIn} />
        </Part>
      </TaskCard>
      <TaskCard icon="fx_fs" name="分享活动给好友" tag="仅限1次" reward={ONE_CARD}>
        {isShared ? (
          <CampaignPill label="任务已完成" tone="grey" />
        ) : (
          <CampaignPill label="立即分享" onPress={props.onShare} />
        )}
      </TaskCard>
      <InvitingCard
        reward={'邀请者/被邀请者各随机获得2个"福"字'}
        goal="得福卡"
        onInvite={props.onInvite}
      />
    </Panel>
  );
}

/**
 * Needs no state or load: these tasks have no daily limit, so their pills are drawn without a
 * step.
 */
export const FortuneTasks = ({ onRide, onInvite }: Taps) => (
  <Panel title="福气值获取方式">
    <TaskCard {...RIDING} tag="不限次数" reward="获得50福气值">
      <CampaignPill label="使用乘车码" name="使用乘车码，得福气值" onPress={onRide} />
    </TaskCard>
    <InvitingCard reward="获得100福气值" goal="得福气值" onInvite={onInvite} />
  </Panel>
);
