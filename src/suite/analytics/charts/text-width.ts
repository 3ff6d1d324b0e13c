const NARROW = /[\s.,:;'’|!()/\-ijltI]/;
const WIDE = /[mwMW%@\u1100-\u11ff\u2e80-\uffff]/;

/** About how wide a text will be: a chart has to leave room for its labels before they are drawn. */
export const getTextWidth = (text: string, fontSize: number) =>
  [...text].reduce((width, letter) => {
    const share = NARROW.test(letter) ? 0.32 : 0.6;
    return width + fontSize * (WIDE.test(letter) ? 0.95 : share);
  }, 0);
