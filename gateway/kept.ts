/**
 * State that a service keeps for each owner, made at its first use: for each rider, or, with `riders`
 * as the owner, for each gateway. What else its start needs, as the time, counts at that first use only.
 */
export function kept<Owner extends object, State, Rest extends unknown[] = []>(
  start: (owner: Owner, ...rest: Rest) => State,
) {
  const states = new WeakMap<Owner, State>();
  return (owner: Owner, ...rest: Rest): State => {
    const state = states.get(owner) ?? start(owner, ...rest);
    states.set(owner, state);
    return state;
  };
}
