import { StyleSheet } from 'react-native';

import type { Binding } from '@/api/invitations';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { ListGroup } from '@/components/ListGroup';
import { ListRow } from '@/components/ListRow';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

const NOT_INVITED = 1;
const MAY_ENTER = 2;

const enterCode = () =>
  routerHelper.navigate({ name: 'InvitationCodePage', params: { toCode: true } });

/** The code of the friend who brought the rider, or the way to enter it. */
export function InvitationRow({ invFlag, shareCode }: Binding) {
  if (!invFlag || invFlag === NOT_INVITED) return null;
  return (
    <ListGroup>
      {invFlag === MAY_ENTER ? (
        <ListRow label="填写邀请码">
          <Button
            label="去填写"
            onPress={enterCode}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        </ListRow>
      ) : (
        <ListRow label="填写邀请码" value={shareCode} />
      )}
    </ListGroup>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: s(44), justifyContent: 'center', marginLeft: 'auto', paddingLeft: s(16) },
  buttonText: { fontSize: s(14), color: colors.primary },
});
