/**
 * State that a service keeps for each owner, made at its first use: for each rider, or, with `riders`
 * as the owner, for each gateway.
 */
export function kept<Owner extends object, State>(start: (owner: Owner) => State) {
  const states = new WeakMap<Owner, State>();
  return (owner: Owner): State => {
    const state = states.get(owner) ?? start(owner);
    states.set(owner, state);
    return state;
  };
}
