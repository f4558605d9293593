/*
 * Frames its children in a titled panel and adds the title from the group's settings above them.
 */
import type { ReactNode } from 'react';

import { Text } from '@/components/Text';
import { settingsOf, type Group } from '@/missions/groups';

import { Panel } from '../../kit/looks/Panel';
import { texts } from '../../kit/looks/texts';

/** A panel with its group's line of dates under the title. */
export function GroupPanel(props: { title: string; group: Group; children: ReactNode }) {
  // May be missing or empty. The !! below turns an empty string into false, as React Native cannot
  // render a bare string outside Text.
  const { title: dates } = settingsOf<{ title: string }>(props.group);
  return (
    <Panel title={props.title}>
      {!!dates && <Text style={[texts.note, texts.centred]}>{dates}</Text>}
      {props.children}
    </Panel>
  );
}
