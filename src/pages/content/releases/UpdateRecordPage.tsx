/*
 * Lists the notes of past versions as cards; a tap on one opens its full text as an article.
 * usePages takes its pages from loadNotes, which reads the installed version and lets pageOfNotes
 * filter the bundled notes by system and version before it cuts out the page. Each note is then
 * spread into NoteRow as its props.
 */
import { StyleSheet, View } from 'react-native';

import { EmptyView } from '@/components/EmptyView';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { device } from '@/platform/device';
import { OS } from '@/platform/os';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { openArticle } from '../article/openArticle';
import { DAY, looks, MINUTE } from '../looks';
import { RowCard } from '../RowCard';

import { NOTES_A_PAGE, pageOfNotes, type ReleaseNote } from './ReleaseNote';
import { releaseNotes } from './releaseNotes';

async function loadNotes(page: number) {
  // A version that can't be read counts as 0.0.1, so the list still loads. It matters only to
  // notes with onlyShowV or notShowV, which are compared with it as exact text.
  const version = await device.version().catch(() => '0.0.1');
  return pageOfNotes(releaseNotes, { os: OS, version }, page);
}

/** What each version has brought. */
export function UpdateRecordPage() {
  // The same constant by which pageOfNotes cuts: with 10 a page, page 2 is the filtered notes at
  // index 10 to 19.
  const pages = usePages(loadNotes, { pageSize: NOTES_A_PAGE });
  return (
    <View style={looks.greyPage}>
      <MyHeader title="更新记录" />
      <Text style={styles.tip}>红色版本为重大版本,若您的版本小于此版本请尽快更新</Text>
      <PagedList
        pages={pages}
        keyOf={({ version }) => version}
        renderRow={(note) => <NoteRow {...note} />}
        empty={<EmptyView title="暂无更新记录" />}
      />
    </View>
  );
}

function NoteRow({ version, sketch, time, importance, content }: ReleaseNote) {
  // `||` rather than `??`, since an empty text needs the fallback too.
  const headline = sketch || '暂无描述';
  const number = version || '0.0.0.1';
  const published = formatTime(time, MINUTE);
  const open = () => openArticle(version, { title: version, time: formatTime(time, DAY), content });
  // The colour of a major version can't be heard, so a word for it goes among the spoken texts.
  // For other versions that entry is false or undefined.
  return (
    <RowCard spoken={[number, importance && '重大版本', headline, published]} onPress={open}>
      <View style={looks.lines}>
        <Text style={looks.headline} numberOfLines={1}>
          {headline}
        </Text>
        <Text style={looks.small}>{published}</Text>
      </View>
      <Text style={[styles.version, importance && styles.major]}>{`${number}\u00a0`}</Text>
    </RowCard>
  );
}

const styles = StyleSheet.create({
  tip: {
    width: s(343),
    alignSelf: 'center',
    paddingHorizontal: s(12),
    paddingVertical: s(8),
    borderRadius: s(8),
    overflow: 'hidden',
    fontSize: s(12),
    color: colors.primary,
    backgroundColor: '#F9E5E6',
  },
  version: { fontSize: s(16), color: '#000000' },
  major: { color: colors.primary },
});
