import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';
import { isWebAddress } from '@/utils/webAddress';

import { Text } from '../Text';
import { colors } from '../theme';

import { PageFrame } from './PageFrame';
import type { PageProps } from './pageFrameProps';

export type { HostedPageHandle } from './pageFrameProps';

interface Props extends PageProps {
  /** A thin bar shows how far each load has come. */
  showsProgress?: boolean;
  /** Stands above the text of a failure: the way back, for a screen that has no other. */
  failureHeader?: ReactNode;
  /** Lies over the page until it has loaded. */
  placeholder?: ReactNode;
}

/** A page from the web, http or https only, that fills its parent. Another `uri` starts afresh. */
export function HostedPage(props: Props) {
  if (!isWebAddress(props.uri)) return <Failure name="无法打开链接" header={props.failureHeader} />;
  return <Page key={props.uri} {...props} />;
}

function Page({ showsProgress, failureHeader, placeholder, onLoad, ...props }: Props) {
  const [progress, setProgress] = useState(0);
  const [failure, setFailure] = useState<string>();
  const finish = () => {
    setProgress(1);
    setFailure(undefined);
    onLoad?.();
  };
  const hasFailed = failure !== undefined;
  return (
    <View style={styles.area}>
      {/* It stays, so that the back key can return to the page before. */}
      <View style={styles.area} aria-hidden={hasFailed}>
        <PageFrame {...props} onLoad={finish} onProgress={setProgress} onFailure={setFailure} />
      </View>
      {showsProgress && progress < 1 && !hasFailed && (
        <View role="progressbar" aria-label="加载中" style={styles.track}>
          <View style={[styles.bar, { width: `${progress * 100}%` }]} />
        </View>
      )}
      {!!placeholder && progress < 1 && !hasFailed && (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          {placeholder}
        </View>
      )}
      {hasFailed && (
        <View style={StyleSheet.absoluteFill}>
          <Failure name={failure} header={failureHeader} />
        </View>
      )}
    </View>
  );
}

const Failure = ({ name, header }: { name: string; header?: ReactNode }) => (
  <View style={[styles.area, styles.failure]}>
    {header}
    <View style={styles.middle}>
      <Text style={styles.name}>{name}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1 },
  track: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.line },
  bar: { height: 2, backgroundColor: colors.primary },
  failure: { backgroundColor: colors.surface },
  middle: { flex: 1, justifyContent: 'center', padding: s(24) },
  name: { fontSize: s(15), textAlign: 'center', color: colors.secondaryText },
});
