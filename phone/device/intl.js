// What Hermes has of `Intl` on a phone: https://github.com/facebook/hermes/blob/main/doc/IntlAPIs.md
(host) => {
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
    return new Full(locales, { ...options, compactDisplay: undefined, notation: undefined, signDisplay: undefined });
  };
  Object.assign(Intl.NumberFormat, { prototype: Full.prototype, supportedLocalesOf: Full.supportedLocalesOf });
};
