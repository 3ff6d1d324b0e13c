/** For addresses. A text that was cut may end in half a character, which can't be encoded. */
export const encodeForUrl = (text: string): string => encodeURIComponent(text.replace(/\p{Surrogate}/gu, '\ufffd'));
