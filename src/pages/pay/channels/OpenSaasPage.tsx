/*
 * Lists the kinds of channel that the rider may open and starts the opening of the one tapped. The
 * loaded kinds become rows, and each tap goes to one signing sequence, which opens the account,
 * has the channel signed and leaves the screen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { useScreenLife } from '@/app/useScreenLife';
import { brighten } from '@/codes/whileShown';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { s } from '@/utils/scaleSize';

import { askChannelKinds, busChannelOf, isWallet } from './busChannels';
import { busIcon, ChannelRow } from './ChannelRow';
import { signingSequence } from './signingSequence';

/**
 * A kind that is neither wallet nor bus channel gets no word, yet its row can be tapped; the
 * sequence then answers with a toast.
 */
const actionOf = (subType: Numeric) =>
  isWallet(subType) ? '去充值' : busChannelOf(subType) && '签约';

/** Where a rider without a pay channel opens the first one. */
export function OpenSaasPage() {
  const screen = useScreenLife();
  // Made once per mount: its tap guard must outlive renders, or a second tap could start another
  // run.
  const [{ openSaasType }] = useState(() => signingSequence(screen, 'code'));
  const kinds = useLoad(askChannelKinds);
  useEffect(brighten, []);

  return (
    <ListPage title="支付通道">
      <Loaded of={kinds}>
        {(all) => (
          <View style={styles.rows}>
            {all.map(({ cardType, cardSbuTypeId: subType, payTypeName }) => (
              <ChannelRow
                key={`${cardType}-${subType}`}
                icon={busIcon(subType)}
                label={payTypeName ?? ''}
                word={actionOf(subType)}
                onPress={() => openSaasType(subType)}
              />
            ))}
          </View>
        )}
      </Loaded>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  rows: { gap: s(10) },
});
