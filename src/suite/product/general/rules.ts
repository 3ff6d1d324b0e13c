const DOMAIN_MAX_LENGTH = 253;

const label = /^[a-z\d_]([a-z\d_-]{0,61}[a-z\d_])?$/;
/** The one that is registered, such as `fernhill` of `app.fernhill.com`. */
const registered = /^(xn--[a-z\d-]*|(?!.*--)[a-z\d-]*)$/;
const top = /^(xn--[a-z\d-]+|[a-z\d]*[a-z][a-z\d]*)$/;

/** Nothing, or the full name of a domain; blanks around it don't count. */
export function isCustomDomainValid(text: string): boolean {
  const domain = text.trim().toLowerCase().replace(/\.$/, '');
  if (!domain) return true;
  const labels = domain.split('.');
  return (
    domain.length <= DOMAIN_MAX_LENGTH &&
    labels.length > 1 &&
    labels.slice(0, -1).every((part) => label.test(part)) &&
    registered.test(labels.at(-2) ?? '') &&
    top.test(labels.at(-1) ?? '')
  );
}
