import puzzle from './puzzle.html';

/** The page that holds the puzzle. It waits for the message "show". */
export const ImageCodeHtml = (): string => puzzle;
