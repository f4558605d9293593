/*
 * Shows the sign-in group as a wrapping row of day cells with one button beneath. The sign-ins
 * pass through `Loaded`, and the list it hands on goes to `Days`, which derives from it the state
 * of the days and whether the button is open. Nothing is stored here: a tap goes out through
 * `onSignIn`, and the cells change when new props come in.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Loaded } from '@/components/loaded/Loaded';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import type { Group } from '@/missions/groups';
import { maySignInAgain } from '@/utils/maySignInAgain';
import { s } from '@/utils/scaleSize';

import { looks, PALE_RED } from '../parts/looks';

import { signInDays, type SignInDay } from './signInDays';
import { TaskCard } from './TaskCard';
import type { WalletState } from './Wallet';

interface Props {
  group: Group;
  signIns: WalletState['signIns'];
  onReload: () => Promise<unknown>;
  onRules: () => Promise<void>;
  /** Without a day, when all are signed: the server decides. */
  onSignIn: (missionId: number | undefined) => Promise<void>;
}

/** Which day is due hangs on the days that are signed: without them nothing can be signed. */
export const SignInCard = ({ group, signIns, onReload, onRules, onSignIn }: Props) => (
  <TaskCard title={group.groupName ?? ''} onRules={onRules}>
    <Loaded of={{ now: signIns, reload: onReload }} none={null} small>
      {(signed) => <Days group={group} signed={signed} onSignIn={onSignIn} />}
    </Loaded>
  </TaskCard>
);

interface DaysProps extends Pick<Props, 'group' | 'onSignIn'> {
  signed: { signTime: string }[];
}

function Days({ group, signed, onSignIn }: DaysProps) {
  // The list is newest first, so entry 0 is the last sign-in; an empty list passes undefined.
  const maySignIn = maySignInAgain(signed[0]?.signTime);
  // The number of sign-ins doubles as the index of the next day. With 2 signed and signing open,
  // days 0 and 1 are signed, day 2 is today and later ones are to come.
  const days = signInDays(group.missionList ?? [], signed.length, maySignIn);
  const today = days.find(({ state }) => state === 'today');
  return (
    <>
      <View style={styles.days}>
        {days.map((day) => (
          <DayCell key={day.mission.missionId} {...day} />
        ))}
      </View>
      <Button
        label="签到"
        disabled={!maySignIn}
        onPress={() => onSignIn(today?.mission.missionId)}
        style={[styles.button, !maySignIn && styles.resting]}
        textStyle={styles.buttonText}
      />
    </>
  );
}

/**
 * The state is also a key of `styles`, so a new state needs a style of the same name.
 */
function DayCell({ mission, state, prize }: SignInDay) {
  const isSigned = state === 'signed';
  // Without a prize this falls to the ticket icon, but that is not seen: the cell then draws an
  // icon only for a signed day, and that is the other one.
  const prizeIcon = prize?.isPoints ? imgs.integral.integralIcon : imgs.TicketGet.tickets2;
  return (
    <View style={[styles.day, styles[state]]} accessible>
      <Text style={[styles.small, isSigned && looks.accent]}>
        {isSigned ? '已签' : mission.missionName}
      </Text>
      {(isSigned || prize) && (
        <Mark source={isSigned ? imgs.TicketGet.allreadly : prizeIcon} width={s(22)} />
      )}
      <Text style={styles.small}>{prize?.name}</Text>
    </View>
  );
}

/**
 * Four cells fit on a line: 4 × 22% is 88%, which leaves 12% for the three gaps, while a fifth
 * would need 110%. `flexGrow` shares out the rest, so seven days stand as four and then three
 * wider ones.
 */
const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: s(6) },
  day: {
    flexGrow: 1,
    flexBasis: '22%',
    alignItems: 'center',
    gap: s(5),
    paddingVertical: s(8),
    paddingHorizontal: s(1),
    borderWidth: 1,
    borderRadius: s(8),
  },
  signed: { borderColor: colors.background, backgroundColor: colors.background },
  today: { borderColor: colors.primary, backgroundColor: PALE_RED },
  toCome: { borderColor: PALE_RED, backgroundColor: PALE_RED },
  small: { textAlign: 'center', fontSize: s(12), color: colors.secondaryText },
  button: {
    height: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(22),
    backgroundColor: colors.primary,
  },
  resting: { backgroundColor: '#E9A3A7' },
  buttonText: { fontSize: s(16), fontWeight: '500', color: colors.surface },
});
