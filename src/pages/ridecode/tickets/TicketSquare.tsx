/*
 * Picks the picture, words and button that go to CodeSquare along with the code itself. The choice
 * rests on two fields drawn by ticketCodes, and a due inspection takes precedence over the
 * trouble.
 */
import { StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { CoveredCode } from '@/codes/CoveredCode';
import { Button } from '@/components/Button';
import { EmptyView } from '@/components/EmptyView';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CodeSquare, SQUARE_SIDE } from '../shared/CodeSquare';

import type { TicketView } from './ticketCodes';

interface Props extends Pick<TicketView, 'trouble' | 'inspection'> {
  hex?: string;
}

const reasons = { failed: '获取电子客票失败', noTicket: '暂无可使用的电子客票' };

/**
 * No card number is passed along: ticketCodes stores it under 'oldmanCardNo' when it draws the
 * inspection.
 */
const openInspection = () =>
  routerHelper.replace({ name: 'ElderlyCardConfirmPage', params: { type: '2' } });

/** A ticket's code, or why there is none. */
export function TicketSquare({ hex, trouble, inspection }: Props) {
  // No trouble means that no request has failed yet, so the words say the ticket is being fetched.
  const reason = trouble ? reasons[trouble] : '正在获取电子客票';
  const noCode = (
    <View style={styles.empty}>
      <EmptyView img={imgs.home.empty2} title={reason} />
    </View>
  );
  const due = (
    <CoveredCode reason={inspection ?? ''}>
      <Button
        label="去年检"
        onPress={openInspection}
        style={styles.button}
        textStyle={styles.label}
      />
    </CoveredCode>
  );
  // An inspection arrives together with the trouble 'failed', so it has to be tested first or its
  // button would never show.
  return (
    <CodeSquare
      hex={hex}
      logo={imgs.home.png_logo}
      empty={inspection === undefined ? noCode : due}
      spoken={inspection ?? reason}
    />
  );
}

const styles = StyleSheet.create({
  empty: { width: SQUARE_SIDE, height: SQUARE_SIDE },
  button: {
    minWidth: s(120),
    minHeight: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(22),
    backgroundColor: colors.primary,
  },
  label: { fontSize: s(16), fontWeight: '500', color: colors.surface },
});
