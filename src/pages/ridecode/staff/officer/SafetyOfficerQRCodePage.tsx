/*
 * Shows the officer's code with a way to renew it, and below it either the latest sign-in or a
 * waiting line. `signInCode` feeds the view through `useCode`: the code stays until a refresh,
 * while the sign-in is asked for again at intervals and so appears by itself.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SafetySignInRecord } from '@/api/signInRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useCode } from '@/codes/useCode';
import { brighten } from '@/codes/whileShown';
import { Facts } from '@/components/Facts';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { StaffCodePanel } from '../StaffCodePanel';

import { OfficerFrame } from './OfficerFrame';
import { nothingYet, signInCode } from './signInCode';

/** The code that signs a safety officer in on a bus, and the sign-in once it is done. */
export function SafetyOfficerQRCodePage() {
  // `code` keeps the rest: `qrCode`, `iserr` and `refresh`. As `iserr` starts true, the failure
  // text stands until a first code loads, and stays if no officer is found.
  const { safetyEmployVo, safetyRecentData, ...code } = useCode(signInCode, nothingYet);
  useEffect(brighten, []);
  return (
    <OfficerFrame
      safetyEmployVo={safetyEmployVo}
      contentStyle={styles.content}
      label="返回"
      onPress={routerHelper.goBack}
    >
      <StaffCodePanel
        hex={code.qrCode}
        empty={code.iserr ? '获取二维码失败' : '正在获取二维码'}
        onRefresh={code.refresh}
      />
      <View style={styles.panel}>
        {safetyRecentData ? (
          <Facts facts={factsOf(safetyRecentData)} />
        ) : (
          <Text style={styles.waiting}>签到情况：待签到</Text>
        )}
      </View>
    </OfficerFrame>
  );
}

/**
 * The last fact is fixed because `signInCode` lets through only records that have a sign time.
 */
const factsOf = ({ lineName, busNo, signTime }: SafetySignInRecord) => [
  { label: '线路名称', value: lineName },
  { label: '车辆号', value: busNo },
  { label: '时间', value: signTime },
  { label: '签到情况', value: '签到成功' },
];

const styles = StyleSheet.create({
  content: { gap: s(8), paddingVertical: s(8) },
  panel: { width: s(343), borderRadius: s(12), backgroundColor: colors.surface },
  waiting: { padding: s(14), fontSize: s(15), textAlign: 'center' },
});
