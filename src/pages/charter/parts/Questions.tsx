import { useState } from 'react';

import type { CharterQuestion } from '@/api/charterRecords';
import { ListGroup } from '@/components/ListGroup';
import { ListRow } from '@/components/ListRow';

import { listOf } from '../server/answers';
import { getProblemApi } from '../server/operations';
import { riderIdIfAny } from '../server/riderId';
import { useAnswer } from '../server/useAnswer';

import { TextDialog } from './TextDialog';

const loadQuestions = async () =>
  listOf((await getProblemApi({ userid: await riderIdIfAny() })).data);

/** What riders often ask, each with its answer a tap away. */
export function Questions() {
  const [questions = []] = useAnswer(loadQuestions);
  const [opened, setOpened] = useState<CharterQuestion>();
  return (
    <ListGroup title="常见问题">
      {questions.map((question, index) => (
        <ListRow key={index} label={question.title} onPress={() => setOpened(question)} />
      ))}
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
