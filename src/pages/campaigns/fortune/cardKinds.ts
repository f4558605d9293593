/**
 * Ties each card code to its name and its lit and grey picture keys. Code elsewhere walks this
 * table to see whether a set is full, so a new row also raises what a set needs.
 */
export const cardKinds = [
  { code: '71-01', name: '澈眼福', lit: 'fu1_card', grey: 'fu1_h_card' },
  { code: '71-02', name: '古街福', lit: 'fu2_card', grey: 'fu2_h_card' },
  { code: '71-03', name: '洋楼福', lit: 'fu3_card', grey: 'fu3_h_card' },
  { code: '71-04', name: '意巷福', lit: 'fu4_card', grey: 'fu4_h_card' },
  { code: '71-05', name: '澈河福', lit: 'fu5_card', grey: 'fu5_h_card' },
] as const;

export type CardKind = (typeof cardKinds)[number];

/** An unknown code passes for the first kind. */
export const cardKindOf = (code: string): CardKind =>
  cardKinds.find((kind) => kind.code === code) ?? cardKinds[0];
