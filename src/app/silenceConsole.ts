/** A release says nothing: what it logs could be read by others on the phone. */
export function silenceConsole(): void {
  const silent = () => {};
  for (const [name, member] of Object.entries(console)) {
    if (typeof member === 'function') Object.assign(console, { [name]: silent });
  }
}
