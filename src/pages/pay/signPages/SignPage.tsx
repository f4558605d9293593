import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { useEvent } from '@/app/useEvent';
import { useSteps } from '@/app/useScreenLife';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { Loaded } from '@/components/loaded/Loaded';
import type { LoadState } from '@/components/loaded/useLoad';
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
  /** Stands below the facts. */
  children?: ReactNode;
}

function stateOf({ isSigned, hasFailed }: SignView): LoadState<boolean> {
  if (isSigned !== undefined) return { state: 'there', value: isSigned };
  return { state: hasFailed ? 'failed' : 'loading' };
}

/** One password-free agreement, and the one thing that can be done with it. */
export function SignPage(props: Props) {
  const { title, logo = alipayChannel.logo, type = '支付宝免密支付' } = props;
  const [view, steps] = useSteps<SignView, SignSteps>(props.steps, {});
  // The rider may have signed in a pay app that has said nothing of it.
  useEvent('upDateTimeOut', steps.open);
  return (
    <ListPage title={title} footer={<Action isSigned={view.isSigned} steps={steps} />}>
      <Unspoken style={styles.head}>
        <Image source={logo} style={styles.logo} resizeMode="contain" />
        <Text style={styles.word}>{view.isSigned !== undefined && signedWord(view.isSigned)}</Text>
      </Unspoken>
      <View style={styles.cards}>
        <Loaded of={{ now: stateOf(view), reload: steps.open }} small>
          {(isSigned) => (
            <ListGroup>
              <ListRow label="签约类型" value={view.type || type} />
              <ListRow label="签约状态" value={signedWord(isSigned)} />
            </ListGroup>
          )}
        </Loaded>
        {props.children}
      </View>
    </ListPage>
  );
}

const Action = ({ isSigned, steps }: Pick<SignView, 'isSigned'> & { steps: SignSteps }) =>
  isSigned ? (
    <UIButton title="解约" onPress={() => steps.cancel()} />
  ) : (
    <UIButton title="签约" onPress={() => steps.sign()} disabled={isSigned === undefined} />
  );

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: s(8), paddingTop: s(12) },
  logo: { width: s(160), height: s(51) },
  word: { fontSize: s(13), color: colors.faintText },
  cards: { gap: s(12) },
});
