import type { LineDetail } from '@/api/lineRecords';

/** The line with the names of its ends as headers show them. */
export function withTerminals(line: LineDetail): LineDetail {
  const names = ['(', '（', ')', '）'].reduce(
    (text, bracket) => text.replace(bracket, ''),
    line.s2eName ?? '',
  );
  const [first, last] = names.split('-');
  return { ...line, startName: line.stName || first, endName: line.etName || last };
}
