/** The script and region that a language has when its tag names none. */
const likely: Record<string, [script: string, region: string]> = {
  de: ['Latn', 'DE'],
  en: ['Latn', 'US'],
  es: ['Latn', 'ES'],
  fr: ['Latn', 'FR'],
  ko: ['Kore', 'KR'],
  pt: ['Latn', 'BR'],
  ru: ['Cyrl', 'RU'],
  uk: ['Cyrl', 'UA'],
};

/** As much of `Intl.Locale` as matching the languages of the app takes. */
export class Locale {
  private readonly parts: string[];
  constructor(tag: string | Locale) {
    this.parts = String(tag).split('-');
  }
  get language() {
    return this.parts[0];
  }
  get script() {
    return this.parts.find((part) => /^[A-Z][a-z]{3}$/.test(part));
  }
  get region() {
    return this.parts.find((part) => /^([A-Z]{2}|\d{3})$/.test(part));
  }
  maximize() {
    const { language = 'und', region, script } = this;
    const [likelyScript, likelyRegion] = likely[language] ?? [];
    return new Locale([language, script ?? likelyScript, region ?? likelyRegion].filter(Boolean).join('-'));
  }
  toString() {
    return this.parts.join('-');
  }
}
