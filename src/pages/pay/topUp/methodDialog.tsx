/*
 * Describes the dialog of pay apps, one row for each app it is given, and leaves showing and
 * closing it to the caller. Because the rows can still be tapped after a choice, onChoose may be
 * called more than once. The caller has to ignore the repeats, as topUpSteps does with its stage.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import type { Dialog } from '@/components/overlay/dialog';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import type { PayApp } from '@/platform/payApps';
import { s } from '@/utils/scaleSize';

import { payMethods } from './payMethods';

/** Offers these pay apps. It stays open after a choice, until its caller closes it. */
export const methodDialog = (apps: PayApp[], onChoose: (app: PayApp) => void): Dialog => ({
  title: '充值方式',
  content: (
    <View style={styles.list}>
      {apps.map((app) => {
        // The record is typed over every PayApp, so a new app does not compile until it has a
        // label and an icon here.
        const { label, icon } = payMethods[app];
        return (
          <Button key={app} label={label} onPress={() => onChoose(app)} style={styles.row}>
            <Image source={icon} style={styles.icon} />
            <Text style={styles.label}>{label}</Text>
            <Image source={imgs.mine.right_jt} style={styles.arrow} />
          </Button>
        );
      })}
    </View>
  ),
  buttons: [{ text: '关闭' }],
  dismissible: true,
});

/**
 * The label takes the free width, which pushes the arrow to the right edge.
 */
const styles = StyleSheet.create({
  list: { gap: s(10) },
  row: {
    minHeight: s(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    paddingHorizontal: s(14),
    borderRadius: s(10),
    backgroundColor: colors.background,
  },
  icon: { width: s(30), height: s(30) },
  label: { flex: 1, fontSize: s(16) },
  arrow: { width: s(14), height: s(14) },
});
