/*
 * Lets the rider choose the kind of ride to refund and agree to the notice, then leads on to the
 * matching screen. Choice and consent belong to the parent and are changed through `onChange`, so
 * they outlast this component. A ride by code goes straight on, while a ride by card first needs a
 * successful answer from the server. The notice can be read before agreeing, and the button for
 * the next step is disabled until the box is ticked.
 */
import { StyleSheet, View, type ImageRequireSource } from 'react-native';

import { successOf } from '@/api/answers';
import { judgeApplyCount } from '@/api/card';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import type { Load } from '@/components/loaded/useLoad';
import { Mark } from '@/components/Mark';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { TickBox } from '@/components/TickBox';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { openArticle } from '../article/openArticle';
import { looks } from '../looks';

import { sheet, SheetBody } from './SheetBody';

export interface RefundChoice {
  /** "1" a ride by code, "2" a ride by physical card. */
  selCard: '1' | '2';
  /**
   * It is kept when the rider changes the kind of ride, since `option` copies the old choice and
   * replaces only `selCard`.
   */
  hasAgreed: boolean;
}

interface Props {
  choice: RefundChoice;
  onChange: (choice: RefundChoice) => void;
  notice: Load<string>;
}

/**
 * It serves both as the text of the link, set in 《》, and as the title of the article that the link
 * opens.
 */
const NOTICE = '澈港公交APP乘车记录退款须知';

/** The first step of a ride's refund. */
export function RefundEntry({ choice, onChange, notice }: Props) {
  const { selCard, hasAgreed } = choice;
  const { refund } = imgs;
  const screen = useScreenLife();

  const goOn = async () => {
    if (selCard === '1') {
      return routerHelper.navigate({ name: 'SelectRefundRecordPage', params: { selCard } });
    }
    const answer = await screen.whileOpen(successOf(judgeApplyCount()));
    // Without an answer nothing opens, and the rider stays here with the choice unchanged.
    if (!answer) return;
    // A success without data still leads on, with an empty list.
    const refundTypeArr = answer.data ?? [];
    // No ride has been picked on this way, hence the null. `as const` keeps "2" a literal type,
    // which would otherwise widen to string.
    const params = { selectedItem: null, refundTypeArr, selCard, isTravelOrderNo: '2' } as const;
    screen.leave(() => routerHelper.navigate({ name: 'RefundApplyOrderPage', params }));
  };

  const readNotice = async () => {
    const { now, reload } = notice;
    // A notice that is already there opens without waiting. Otherwise it is loaded again behind a
    // progress message, and only undefined stops the opening: an empty text would still be shown.
    const content =
      now.state === 'there' ? now.value : await screen.withProgress('加载中', reload());
    if (content !== undefined) screen.leave(() => openArticle(NOTICE, { content }));
  };

  // Builds the props that make an option selectable. With `selCard` "1", `option('1')` is chosen
  // and `option('2')` is not. 定制公交 gets none of these props and is therefore locked.
  const option = (card: RefundChoice['selCard']) => ({
    isChosen: card === selCard,
    onChoose: () => onChange({ ...choice, selCard: card }),
  });

  return (
    <SheetBody>
      <Text style={looks.headline}>选择退款类型:</Text>
      <Option name="普通公交(乘车码)" picture={refund.ptgj_ic} {...option('1')} />
      <Option name="实体卡" picture={refund.stk_ic} {...option('2')} />
      <Option name="定制公交" picture={refund.dzgj_ic} />
      <View style={styles.consent}>
        <TickBox
          label="已阅读并同意"
          checked={hasAgreed}
          onChange={(checked) => onChange({ ...choice, hasAgreed: checked })}
        />
        <Button
          role="link"
          label={`《${NOTICE}》`}
          onPress={readNotice}
          style={styles.link}
          textStyle={styles.linkText}
        />
      </View>
      <UIButton title="下一步" disabled={!hasAgreed} onPress={goOn} containerStyle={sheet.button} />
    </SheetBody>
  );
}

interface OptionProps {
  name: string;
  picture: ImageRequireSource;
  isChosen?: boolean;
  /** Without it the option is locked. */
  onChoose?: () => void;
}

function Option({ name, picture, isChosen = false, onChoose }: OptionProps) {
  const { sel_ic, nosel_ic, suo_ic } = imgs.refund;
  // This matters to open options only, as a locked one shows `suo_ic` instead.
  const mark = isChosen ? sel_ic : nosel_ic;
  return (
    <Button
      role="radio"
      label={onChoose ? name : `${name}，后续开放`}
      checked={isChosen}
      disabled={!onChoose}
      onPress={onChoose}
      style={[sheet.box, styles.option, isChosen && styles.chosen]}
    >
      <Mark source={picture} width={s(44)} />
      <View style={styles.name}>
        <Text style={[looks.headline, !onChoose && styles.locked]}>{name}</Text>
        {!onChoose && <Tag text="后续开放" colour={colors.faintText} />}
      </View>
      <Mark source={onChoose ? mark : suo_ic} width={s(22)} />
    </Button>
  );
}

/**
 * The transparent border already takes up its width before an option is chosen, so choosing
 * changes only the colours and nothing moves.
 */
const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    borderWidth: 1,
    borderColor: 'transparent',
  },
  chosen: { borderColor: colors.primary, backgroundColor: colors.surface },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: s(8) },
  locked: { color: colors.faintText },
  consent: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  link: { minHeight: s(44), justifyContent: 'center' },
  linkText: { fontSize: s(12), color: colors.primary },
});
