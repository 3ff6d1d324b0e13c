// What Hermes has of `Intl` on a phone: https://github.com/facebook/hermes/blob/main/doc/IntlAPIs.md
(host) => {
  // Narrows the app realm's Intl to the four names listed here, and on iOS swaps NumberFormat for
  // a wrapper that drops some options. It must run before the app's bundle, which could otherwise
  // keep the fuller functions.
  const known = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
  for (const name of Object.getOwnPropertyNames(Intl)) if (!known.includes(name)) delete Intl[name];
  for (const { prototype } of [Intl.DateTimeFormat, Intl.NumberFormat]) {
    delete prototype.formatRange;
    delete prototype.formatRangeToParts;
  }
  if (host.platform === 'android') return;
  delete Intl.NumberFormat.prototype.formatToParts;
  const Full = Intl.NumberFormat;
  Intl.NumberFormat = function NumberFormat(locales, options) {
    // The undefined values come after the spread, so they win over whatever the caller has set.
    const known = { ...options, compactDisplay: undefined, notation: undefined, signDisplay: undefined };
    if (!/day|week|month|year/.test(options?.unit)) return new Full(locales, known);
    // It has no words for these.
    const plain = new Full(locales);
    // With the unit 'day', 3 becomes "3 day", without a plural.
    return Object.create(plain, { format: { value: (number) => `${plain.format(number)} ${options.unit}` } });
  };
  Object.assign(Intl.NumberFormat, { prototype: Full.prototype, supportedLocalesOf: Full.supportedLocalesOf });
};
