import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { settingsOf } from '@/missions/groups';
import { looks } from '@/pages/points/parts/looks';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import type { StaffmallRoutes } from '../routes';

import type { WelfareTexts } from './gifts';
import { HighlightLabel, welfareLooks, WelfareFrame } from './WelfareFrame';

/** Which gift set the rider has reserved, and when. */
export function ReservationRecordPage({
  route: { params },
}: ScreenProps<StaffmallRoutes['ReservationRecordPage'] | undefined>) {
  const { detail, userData } = params ?? {};
  return (
    <WelfareFrame title="预定记录">
      <View style={welfareLooks.body}>
        <View style={looks.card}>
          {!!userData?.finishLocation && (
            <View style={styles.corner}>
              <Tag text="系统自动预定" colour={colors.primary} />
            </View>
          )}
          <Fact label="预定套装:" value={detail?.missionName} />
          <Fact label="预定时间:" value={formatTime(userData?.finishTime, 'YYYY-MM-DD HH:mm:ss')} />
        </View>
        <HighlightLabel text={settingsOf<WelfareTexts>(params).overDay} />
        <Text style={welfareLooks.note}>具体领取时间和领取方式请听从各公司安排</Text>
      </View>
    </WelfareFrame>
  );
}

const Fact = ({ label, value }: { label: string; value: string | null | undefined }) => (
  <View style={looks.row} accessible>
    <Text style={looks.text}>{label}</Text>
    <Text style={[looks.name, looks.fill]}>{value || '暂未预定'}</Text>
  </View>
);

const styles = StyleSheet.create({ corner: { alignSelf: 'flex-end', marginBottom: -s(8) } });
