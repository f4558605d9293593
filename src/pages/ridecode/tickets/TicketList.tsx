/*
 * Draws one button per ticket account and hands the pressed account to the caller, keeping no
 * selection of its own.
 */
import { StyleSheet } from 'react-native';

import type { TicketAccount } from '@/api/ticketRecords';
import { Button } from '@/components/Button';
import { s } from '@/utils/scaleSize';

import { PayWayRow } from '../shared/PayWayRow';

import { ticketKind } from './ticketKind';

interface Props {
  accounts: TicketAccount[];
  onChoose: (account: TicketAccount) => Promise<void>;
}

/** The kinds of ticket that the rider has. */
export const TicketList = ({ accounts, onChoose }: Props) =>
  accounts.map((account) => {
    // Supplies both the button's label and the row, so they agree even when the account has no
    // type name and the fallback label is used.
    const kind = ticketKind(account);
    return (
      <Button
        key={account.accountNo}
        label={kind.label}
        onPress={() => onChoose(account)}
        style={styles.row}
      >
        <PayWayRow way={kind} />
      </Button>
    );
  });

const styles = StyleSheet.create({ row: { minHeight: s(52), justifyContent: 'center' } });
