import { StyleSheet, View } from 'react-native';

import { useReload } from '@/app/useReload';
import { useSteps } from '@/app/useScreenLife';
import { CityChooser } from '@/codes/CityChooser';
import { ListPage } from '@/components/ListPage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { ChannelRow } from '../channels/ChannelRow';

import { hubSections } from './hubSections';
import { hubSteps, nothingYet } from './hubSteps';

/** How the rider pays for rides in one city, and the way to each channel's page. */
export function PayManagePage() {
  const [view, steps] = useSteps(hubSteps, nothingYet);
  useReload(steps.comeBack, { needsLogin: true });
  return (
    <ListPage
      title="支付管理"
      rightView={<CityChooser defaultCity={view.city?.code} changeCity={steps.show} />}
    >
      {hubSections(view, steps).map(({ title, rows }) => (
        <View key={title} style={styles.section}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {rows.map((row, index) => (
            <ChannelRow key={index} {...row} />
          ))}
        </View>
      ))}
      <Text style={styles.more}>更多支付方式接入中…</Text>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  section: { gap: s(8) },
  title: { marginHorizontal: s(8), fontSize: s(14), color: colors.secondaryText },
  more: { fontSize: s(12), textAlign: 'center', color: colors.faintText },
});
