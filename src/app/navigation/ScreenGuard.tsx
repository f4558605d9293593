import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyHeader } from '@/components/MyHeader';
import { ReloadButton } from '@/components/ReloadButton';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';

interface Props {
  /** There is no way back from a tab's page. */
  isTab?: boolean;
  children: ReactNode;
}

/** When a screen breaks, the rider can open it anew or leave it: the rest of the app goes on. */
export class ScreenGuard extends Component<Props, { failure?: unknown }> {
  override state: { failure?: unknown } = {};

  static getDerivedStateFromError = (error: unknown) => ({ failure: error ?? 'unknown' });

  override render() {
    const { isTab, children } = this.props;
    const { failure } = this.state;
    if (failure === undefined) return children;
    return (
      <View style={styles.page}>
        <MyHeader leftView={isTab ? null : undefined} />
        <View style={styles.middle}>
          <Text>页面出错了</Text>
          {__DEV__ && <Text>{String(failure)}</Text>}
          <ReloadButton onPress={() => this.setState({ failure: undefined })} />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
