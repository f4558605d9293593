/*
 * Loads the frequent questions, lists them by title, and opens the tapped one's answer in a
 * dialog. `useLoad` and `Loaded` carry the list, while the opened question is kept apart from it.
 */
import { useState } from 'react';

import type { CharterQuestion } from '@/api/charterRecords';
import { ListGroup } from '@/components/ListGroup';
import { ListRow } from '@/components/ListRow';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';

import { rowsIn, tellFailure } from '../server/answers';
import { getProblemApi } from '../server/operations';
import { riderIdIfAny } from '../server/riderId';

import { TextDialog } from './TextDialog';

/**
 * Outside the component, so `useLoad` gets the same function on each render.
 */
const loadQuestions = async () => rowsIn(await getProblemApi({ userid: await riderIdIfAny() }));

/** What riders often ask, each with its answer a tap away. */
export function Questions() {
  const questions = useLoad(loadQuestions, tellFailure);
  // Holds the question itself; undefined means that no dialog is open. Closing sets it back, which
  // unmounts the dialog.
  const [opened, setOpened] = useState<CharterQuestion>();
  return (
    <ListGroup title="常见问题">
      <Loaded of={questions} small none={null}>
        {(list) =>
          list.map((question, index) => (
            <ListRow key={index} label={question.title} onPress={() => setOpened(question)} />
          ))
        }
      </Loaded>
      {opened && (
        <TextDialog
          title={opened.title}
          text={opened.details}
          onClose={() => setOpened(undefined)}
        />
      )}
    </ListGroup>
  );
}
