/*
 * Draws a password-free agreement from a title, a logo and a factory of steps. `useSteps` gives
 * back a view and the steps; the steps draw their changes into that view, and the page derives the
 * word, the failure row and the button from it. The view starts empty, which stands for a state
 * that has not been read yet.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { useSteps } from '@/app/useScreenLife';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { FAILED } from '@/components/loaded/LoadFailure';
import { ReloadButton } from '@/components/ReloadButton';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { Unspoken } from '@/components/Unspoken';
import { s } from '@/utils/scaleSize';

import { alipayChannel } from '../channels/busChannels';
import { signedWord } from '../channels/ChannelRow';

import type { MakeSignSteps, SignSteps, SignView } from './SignSteps';

interface Props {
  title: string;
  /** Alipay's unless said, as the type. */
  logo?: ImageSourcePropType;
  type?: string;
  steps: MakeSignSteps;
  /** What the button goes by until the state has been read. */
  seemsSigned?: boolean;
  /** Stands below the facts. */
  children?: ReactNode;
}

/** One password-free agreement, and the one thing that can be done with it. */
export function SignPage(props: Props) {
  const { title, logo = alipayChannel.logo, type = '支付宝免密支付' } = props;
  const [view, steps] = useSteps<SignView, SignSteps>(props.steps, {});
  const { isSigned } = view;
  // Stays undefined while the state is unknown, so that the page does not show the word for
  // unsigned by mistake.
  const word = isSigned === undefined ? undefined : signedWord(isSigned);
  // A failed reading counts only while nothing is known. If `isSigned` is already true, a later
  // failure keeps the word and brings no reload button.
  const hasFailed = !word && view.hasFailed;
  // `??` lets a state that has been read win, even `false`: with `seemsSigned` set and `isSigned`
  // false, the button offers to sign. The handlers return the step's promise, so the button can
  // tell when the step has ended.
  const action =
    (isSigned ?? props.seemsSigned)
      ? { title: '解约', onPress: () => steps.cancel() }
      : { title: '签约', onPress: () => steps.sign() };
  return (
    <ListPage title={title} footer={<UIButton {...action} />}>
      <Unspoken style={styles.head}>
        <Image source={logo} style={styles.logo} resizeMode="contain" />
        <Text style={styles.word}>{word}</Text>
      </Unspoken>
      <View style={styles.cards}>
        <ListGroup>
          <ListRow label="签约类型" value={view.type || type} />
          <ListRow label="签约状态" value={hasFailed ? FAILED : word} />
        </ListGroup>
        {hasFailed && <ReloadButton onPress={steps.open} />}
        {props.children}
      </View>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: s(8), paddingTop: s(12) },
  logo: { width: s(160), height: s(51) },
  word: { fontSize: s(13), color: colors.faintText },
  cards: { gap: s(12) },
});
