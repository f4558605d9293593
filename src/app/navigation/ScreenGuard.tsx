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
export class ScreenGuard extends Component<Props, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  override render() {
    const { isTab, children } = this.props;
    if (!this.state.isBroken) return children;
    return (
      <View style={styles.page}>
        <MyHeader leftView={isTab ? null : undefined} />
        <View style={styles.middle}>
          <Text>页面出错了</Text>
          <ReloadButton onPress={() => this.setState({ isBroken: false })} />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
