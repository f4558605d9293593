/*
 * Loads the rider's applications and lists them, one `CancellationCard` each, with a line of its
 * own for an empty list.
 */
import { StyleSheet, View } from 'react-native';

import { getApplyCancellationList, type CancellationApplication } from '@/api/account';
import { rowsOf } from '@/api/answers';
import { LoadedList } from '@/components/loaded/LoadedList';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { colors } from '@/components/theme';

import { CancellationCard } from './CancellationCard';

/**
 * Stands outside the component, so `useLoad` gets the same function at every draw and not a new
 * one each time.
 */
const loadApplications = () => rowsOf(getApplyCancellationList());

const drawApplication = (application: CancellationApplication) => (
  <CancellationCard application={application} />
);

/** What became of the rider's applications to close the account. */
export const LoginOUtRecord = () => (
  <View style={styles.page}>
    <MyHeader title="申请记录" />
    <LoadedList of={useLoad(loadApplications)} renderRow={drawApplication} none="暂无申请记录" />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } });
