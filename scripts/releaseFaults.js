/** Keys, and the two groups that hold nothing else. */
const SECRET = /key|secret|^amap\./i;

/** Whom riders call, whose app this is, as whom it speaks to other apps, where these lead back to, and which city it is in. */
const IDENTITY =
  /^hotlines\.(campaign|payment|.*number)$|^(icpFiling|wechatAppId|alipayAuthRequest)$|miniProgramId$|^advertising\.|PayCallbackUrl$|^(cityCentre|homeDefaultPoint)\./i;

/** Every value of the settings with its dotted path. */
const valuesOf = (settings, prefix = '') =>
  Object.entries(settings).flatMap(([key, value]) =>
    value !== null && typeof value === 'object'
      ? valuesOf(value, `${prefix}${key}.`)
      : [[prefix + key, value]],
  );

const isHttps = (value) => /^https:\/\/[^/\s]/.test(value);

/** What keeps these settings from going out to riders. It names them, and never shows a value. */
function releaseFaults(settings, development) {
  const ours = new Map(valuesOf(development));
  const valuesIn = (kind) => [...ours].flatMap(([name, value]) => (kind.test(name) ? value : []));
  const knownKeys = valuesIn(SECRET);
  const placeholders = valuesIn(IDENTITY);
  // Development's addresses all lie on its own server.
  const isAddress = (name, value) =>
    String(ours.get(name)).startsWith('/') || /^(\/|http:)/i.test(value);

  return valuesOf(settings).flatMap(([name, value]) => {
    if (isAddress(name, value)) return isHttps(value) ? [] : `${name} is no absolute https address`;
    if (IDENTITY.test(name) && placeholders.includes(value)) return `${name} is a placeholder`;
    if (!SECRET.test(name)) return [];
    if (!value) return `${name} is empty`;
    return knownKeys.includes(value) ? `${name} is development's, which everybody knows` : [];
  });
}

module.exports = { releaseFaults };
