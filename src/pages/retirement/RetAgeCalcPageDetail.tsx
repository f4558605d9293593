/*
 * Shows the table of delayed retirement ages for one person type at a time, chosen by tabs. The
 * rows are not fetched: delayGroups computes them from the figures of the selected type, and each
 * group of birth months with a common age and delay becomes one tinted Block. Headings and blocks
 * are laid out apart but share the same quarter-width cells, which keeps the four columns in line.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Tabs } from '@/components/Tabs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { Unspoken } from '@/components/Unspoken';
import { s } from '@/utils/scaleSize';

import { ArtHeader } from './ArtHeader';
import { delayGroups, type DelayGroup } from './delayGroups';
import { personTypes } from './personTypes';

/** Among what scrolls. The headings stay at the top. */
const HEADINGS_AT = 1;

/**
 * One for each quarter of the width, in the order birth, age, retirement, delay. The texts also
 * serve as keys, so they must differ.
 */
const headings = ['出生年月', '改革后法定\n退休年龄', '改革后法定\n时间', '延迟月数'];

export function RetAgeCalcPageDetail() {
  const [selected, setSelected] = useState(0);
  // The tabs are built from personTypes in the same order, so their index finds an entry here. Its
  // code is the key of the ScrollView below, which is thus mounted afresh for another type and
  // starts at the top.
  const type = personTypes[selected]!;
  return (
    <View style={styles.page}>
      <ArtHeader title="延迟法定退休年龄对照表" lettering={imgs.retAgeCalc.title2} />
      <Tabs
        titles={personTypes.map(({ tabLabel }) => tabLabel.replace(' ', '\n'))}
        selected={selected}
        onSelect={setSelected}
        tint={colors.primary}
        titleStyle={styles.tab}
        style={styles.tabs}
      />
      <ScrollView
        key={type.code}
        contentContainerStyle={styles.content}
        stickyHeaderIndices={[HEADINGS_AT]}
      >
        <Text style={styles.caption}>{`延迟法定退休年龄每 ${type.step}个月延迟1个月`}</Text>
        <Unspoken style={styles.headings}>
          {headings.map((heading) => (
            <Text key={heading} style={[styles.cell, styles.heading]}>
              {heading}
            </Text>
          ))}
        </Unspoken>
        {delayGroups(type).map((group, index) => (
          <Block key={group.age} group={group} ground={index % 2 ? '#F8F4F4' : '#FAE8E9'} />
        ))}
      </ScrollView>
    </View>
  );
}

/** Row by row, so that both months stay level and are heard together; age and delay lie over them. */
function Block({ group: { age, delay, rows }, ground }: { group: DelayGroup; ground: string }) {
  // A row fills the first and third quarters, the overlay the second and fourth, centred over the
  // height of all rows. For the first type, the first block has births 1965年01月 to 1965年04月 beside
  // a single "60岁1个月" and "1个月"; its first row retires in 2025年02月.
  return (
    <View role="list" style={[styles.block, { backgroundColor: ground }]}>
      {rows.map(({ birth, retirement }) => (
        <View
          key={birth}
          accessible
          role="listitem"
          aria-label={`${birth}出生，${age}退休，退休时间${retirement}，延迟${delay}`}
          style={styles.row}
        >
          <Text style={styles.cell}>{birth}</Text>
          <Text style={[styles.cell, styles.afterGap]}>{retirement}</Text>
        </View>
      ))}
      <Unspoken style={styles.shared} pointerEvents="none">
        <Text style={[styles.cell, styles.afterGap]}>{age}</Text>
        <Text style={[styles.cell, styles.afterGap]}>{delay}</Text>
      </Unspoken>
    </View>
  );
}

/**
 * Widths and gaps are shares of the parent's width. Horizontal padding on the headings or the
 * block alone would push the columns out of line.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { paddingTop: s(8), borderBottomWidth: 1, borderColor: colors.line },
  tab: { fontSize: s(13), textAlign: 'center' },
  content: { paddingBottom: s(20) },
  caption: { paddingVertical: s(12), fontSize: s(14), fontWeight: 'bold', textAlign: 'center' },
  headings: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: s(8),
    backgroundColor: colors.primary,
  },
  heading: { color: colors.surface },
  block: { paddingVertical: s(6) },
  row: { flexDirection: 'row', paddingVertical: s(4) },
  cell: { width: '25%', fontSize: s(12), textAlign: 'center' },
  afterGap: { marginLeft: '25%' },
  shared: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center' },
});
