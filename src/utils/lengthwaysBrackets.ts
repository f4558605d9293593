/** Station names written from top to bottom take brackets that lie on their side. */
export const lengthwaysBrackets = (text: string): string =>
  text.replace('(', '︵').replace('（', '︵').replace(')', '︶').replace('）', '︶');
