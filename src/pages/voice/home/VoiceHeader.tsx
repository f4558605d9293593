/*
 * Draws the top of the voice home: a search button in the place of the header's title, and under
 * it a row of four actions. Refreshing, the settings and leaving are calls handed in by the page,
 * whereas the search and the route adjustment navigate from here. The row is mapped from an array
 * in which the caption is also the key, so no two actions may share one.
 */
import { StyleSheet, View } from 'react-native';

import { LoginCheck } from '@/app/gates/LoginCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { IconButton } from './IconButton';

interface Props {
  hasBack: boolean;
  onRefresh: () => void;
  onOpenSettings: () => void;
  onLeave: () => void;
}

const SEARCH = '搜索公交线路';

const openSearch = () => routerHelper.navigate('BindPersonSearchPage');
/**
 * The navigation is a callback given to LoginCheck, while the search opens without that step.
 */
const openAdjustments = () => LoginCheck(() => routerHelper.navigate('RouteAdjustPage'));

/** The search, and what the rider can do at any time. */
export function VoiceHeader({ hasBack, onRefresh, onOpenSettings, onLeave }: Props) {
  const { home, mine, common } = imgs;
  const actions = [
    { caption: '刷新', icon: home.refreshIcon2, onPress: onRefresh },
    { caption: '语音播报设置', icon: mine.set_icon, onPress: onOpenSettings },
    { caption: '路线调整', icon: home.luxiantiaozheng, onPress: openAdjustments },
    { caption: '退出模式', icon: home.exitIcon, onPress: onLeave },
  ];
  // An undefined leftView is the same as one left out, whereas null is a value of its own. The
  // route with a way back passes undefined, the tab passes null.
  return (
    <View style={styles.top}>
      <MyHeader
        leftView={hasBack ? undefined : null}
        title={
          <Button label={SEARCH} onPress={openSearch} style={styles.search}>
            <Mark source={common.search} width={s(18)} />
            <Text style={styles.hint}>{SEARCH}</Text>
          </Button>
        }
        style={styles.header}
      />
      <View style={styles.actions}>
        {actions.map((action) => (
          <IconButton key={action.caption} {...action} style={styles.action} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { paddingTop: s(4), backgroundColor: colors.surface },
  header: { marginBottom: s(2) },
  search: {
    flex: 1,
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(8),
    borderRadius: s(22),
    backgroundColor: colors.background,
  },
  hint: { fontSize: s(16), color: colors.secondaryText },
  actions: { flexDirection: 'row', paddingHorizontal: s(8) },
  action: { flexGrow: 1, flexShrink: 1 },
});
