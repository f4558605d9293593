/** A browser counts as an Android phone; `?os=ios` in the address makes it an iPhone. */
export const OS: 'android' | 'ios' =
  new URLSearchParams(globalThis.location?.search).get('os') === 'ios' ? 'ios' : 'android';
