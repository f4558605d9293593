interface TitlePart {
  text: string;
  isMarked: boolean;
}

const PATTERN_SIGNS = /[\\^$.*+?()[\]{}|]/g;

/** Cuts a title around each place where the searched text stands, in whichever case. */
export function highlight(title: string, searched: string): TitlePart[] {
  if (!searched) return [{ text: title, isMarked: false }];
  const literally = searched.replace(PATTERN_SIGNS, '\\$&');
  return title
    .split(new RegExp(`(${literally})`, 'i'))
    .map((text, index) => ({ text, isMarked: index % 2 === 1 }))
    .filter(({ text }) => text);
}
