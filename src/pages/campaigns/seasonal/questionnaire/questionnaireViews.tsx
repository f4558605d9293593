/*
 * Draws the cards and panels of the questionnaire page. They keep no state: data and handlers come
 * in as props, and each press goes back to the page. `UnlockedPrize` leaves the wording, and
 * whether a prize is over, to `prizeCard`, so those rules stay with the data.
 */
import { StyleSheet, View } from 'react-native';

import type { Mission, Prize } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { replaceStr } from '@/utils/replaceStr';
import { s } from '@/utils/scaleSize';

import { Inset, Panel } from '../../kit/looks/Panel';
import { SquarePicture } from '../../kit/looks/SquarePicture';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { texts } from '../../kit/looks/texts';

import { isConsent, prizeCard } from './questionnaire';

/** A questionnaire that a listed rider may choose. */
export function ChoiceCard({ mission, onPress }: { mission: Mission; onPress: () => void }) {
  // The cast checks nothing at run time. A mission without `codeDicJs` gives two undefined fields,
  // and the card then shows its name alone.
  const { csqDesc, titalName } = (mission.codeDicJs ?? {}) as Record<string, string | undefined>;
  // The whole card is one button, so its texts are joined into one label. Missing parts are
  // dropped before joining: 'A', undefined and 'C' read as 'A，C', without a doubled comma.
  const spoken = [mission.missionName, titalName, csqDesc].filter(Boolean).join('，');
  // `!!` turns an empty `titalName` into false, as React Native can't take a bare string as a
  // child of a View.
  return (
    <Button label={spoken} onPress={onPress}>
      <Panel>
        <View style={texts.row}>
          <Mark source={imgs.home.pushpin} width={s(20)} />
          <Text style={[texts.strong, texts.fill]}>{mission.missionName}</Text>
          {!!titalName && <Text style={styles.tag}>{titalName}</Text>}
        </View>
        <Text style={texts.plain} numberOfLines={3}>
          {csqDesc}
        </Text>
      </Panel>
    </Button>
  );
}

/**
 * Staff are told to wait for the end of the campaign, the others for a number of working days.
 */
const REVIEW_OF_STAFF = '系统将在活动结束后完成审核，审核通过后，将有福利赠送，敬请期待!';
const REVIEW = '系统将在7个工作日内完成审核， 审核通过后，将有福利赠送，敬请期待!';

interface OutcomeProps {
  /**
   * The page draws the other two views with other pieces, so any value but 'review' can be read as
   * the rejection.
   */
  view: 'review' | 'rejected';
  isStaff: boolean;
  onView: () => void;
}

/** The questionnaire is under review, or has won nothing. */
export function OutcomePanel({ view, isStaff, onView }: OutcomeProps) {
  const isUnderReview = view === 'review';
  // Matters only under review; a rejection reads the same for staff and others.
  const review = isStaff ? REVIEW_OF_STAFF : REVIEW;
  return (
    <Panel title={isUnderReview ? '感谢您参与问卷调研!' : '很遗憾!'}>
      <View style={texts.stack}>
        <SquarePicture
          picture={isUnderReview ? imgs.question.ydt_bg : imgs.question.wzj_bg}
          size={s(120)}
        />
      </View>
      <Text style={[texts.plain, texts.centred]}>
        {isUnderReview ? review : '您的问卷此次未能解锁奖励，感谢您的参与!'}
      </Text>
      <CampaignPill label="查看问卷" size="large" onPress={onView} />
    </Panel>
  );
}

interface PrizeProps {
  prize: Prize;
  loginName: string;
  /**
   * Reached only while the card isn't over.
   */
  onTake: () => Promise<void>;
}

export function UnlockedPrize({ prize, loginName, onTake }: PrizeProps) {
  const card = prizeCard(prize);
  // A prize of a kind without a card takes no space, so an accepted rider may see nothing but the
  // link to the questionnaire.
  if (!card) return null;
  // A consent also shows the login name it concerns, passed through `replaceStr`. Once the prize
  // is over the pill turns grey and loses its handler, so the same card can't ask for it again.
  return (
    <Panel title="恭喜您！">
      <View style={texts.stack}>
        <Text style={[texts.strong, texts.centred]}>{card.news}</Text>
        <SquarePicture picture={prize.imgUrl} size={s(96)} />
        <Text style={texts.plain}>{prize.prizeName}</Text>
        {!!prize.prizeNotes && <Text style={[texts.note, texts.centred]}>{prize.prizeNotes}</Text>}
      </View>
      {isConsent(prize) && (
        <Inset>
          <Text style={texts.note}>我们将严格保护您的隐私安全</Text>
          <Text style={texts.strong}>{replaceStr(loginName, 3, 6, '*')}</Text>
        </Inset>
      )}
      <CampaignPill
        label={card.label}
        size="large"
        tone={card.isOver ? 'grey' : 'filled'}
        onPress={card.isOver ? undefined : onTake}
      />
    </Panel>
  );
}

/**
 * `overflow` is needed for the rounded corners: iOS doesn't clip a Text's background to its radius
 * without it.
 */
const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: s(8),
    paddingVertical: s(2),
    borderRadius: s(10),
    overflow: 'hidden',
    fontSize: s(11),
    color: colors.surface,
    backgroundColor: colors.primary,
  },
});
