import { EXCEPTION_NO_INTERNET } from './error-types';
import { getErrorWithType } from './errors';
import type { Entity } from './merge';

/** What came, unless the connection was lost on the way. */
export async function readBody<Content>(read: () => Promise<Content>): Promise<Content> {
  try {
    return await read();
  } catch {
    throw getErrorWithType(EXCEPTION_NO_INTERNET);
  }
}

/** The service never answers with a page: this is a hotel's, which wants somebody to log in first. */
export function refusePage(text: string) {
  if (text.trimStart().startsWith('<')) throw getErrorWithType(EXCEPTION_NO_INTERNET);
}

type Fields = Record<string, unknown>;

/** The list that a record can't do without, by the name under which the record travels. */
const lists = { bill: 'upcomingItems', desk: 'seats', deskBooking: 'seats', guide: 'media', service: 'options' };

const toRecords = (value: unknown) => [value].flat().filter((item) => typeof item === 'object' && item !== null);

/** A record whose list is missing has nothing in it. */
function addMissingLists(body: Fields) {
  for (const [name, list] of Object.entries(lists)) {
    for (const record of [...toRecords(body[name]), ...toRecords(body[`${name}s`])] as Fields[]) {
      if (!Array.isArray(record[list])) record[list] = [];
    }
  }
}

function readJson(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    // Android hands over what came before the connection was lost as if it were all.
    const isCutOff = /^\s*[{[]/.test(text);
    throw getErrorWithType(isCutOff ? EXCEPTION_NO_INTERNET : undefined);
  }
}

/**
 * The service is taken at its word for what a request expects of it, but not for lists. Without the `list` that was
 * asked for, an answer counts as none.
 */
export function parse<Body>(text: string, list?: PropertyKey): Body {
  const body = readJson(text);
  if (body) addMissingLists(body);
  if (list !== undefined && !Array.isArray(body?.[list])) throw getErrorWithType(undefined);
  return body;
}

/** A page of a list with all that follow it. What is added meanwhile moves others to the next page, where they come again. */
export async function joinPages<Payload>(
  first: Payload,
  list: string,
  fetchNext: (searchQueryNext: string) => Promise<Payload>,
): Promise<Payload> {
  const { searchQueryNext, ...page } = first as Fields;
  if (!searchQueryNext) return first;
  const next = (await fetchNext(String(searchQueryNext))) as Fields;
  const items = [page, next].flatMap((each) => each[list] as Entity[]);
  return { ...page, [list]: [...new Map(items.map((item) => [item.id, item])).values()] } as Payload;
}
