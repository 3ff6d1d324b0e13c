import { marked, type Token } from 'marked';

/** Where the links of a formatted text lead, each once, in their order. */
export function getMarkdownLinks(text: string): string[] {
  const links = new Set<string>();
  marked.walkTokens(marked.lexer(text, { gfm: true }), (token: Token) => {
    if (token.type === 'link' && /^https?:/i.test(token.href)) links.add(token.href);
  });
  return [...links];
}
