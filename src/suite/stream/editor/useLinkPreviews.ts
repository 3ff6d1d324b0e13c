import { useEffect, useRef, useState } from 'react';
import { withinLimit } from '@/store/time-limit';
import { convertFromSecToMsec } from '@/utils/units';
import { fetchStreamOgGet } from '../requests';
import type { LinkPreview } from '../types';

/** From the last letter until the links of a text are looked at. */
const WAIT_MSEC = 200;
/** So long a post that is being sent waits for the page that it links to. */
const LONGEST_READING_MSEC = convertFromSecToMsec(4);

interface Preview {
  /** Nothing until the service has read the page, or when it can't. */
  data?: LinkPreview;
  isDismissed: boolean;
}

interface Links {
  previews: Record<string, Preview | undefined>;
  /** In the order of the text. */
  urls: readonly string[];
}

/** A post shows the page of its first link that the author hasn't taken away. */
const findActive = ({ previews, urls }: Links) => urls.find((url) => previews[url] && !previews[url].isDismissed);

function getActivePreview(links: Links): LinkPreview | undefined {
  const active = findActive(links);
  return active === undefined ? undefined : links.previews[active]?.data;
}

/** The parser is heavy, and most posts are written without a link. */
const getLinks = async (text: string) =>
  /:\/\/|www\./i.test(text) ? (await import('@/components/texts/markdown-links')).getMarkdownLinks(text) : [];

/** What the pages say that a text links to. A post that is edited keeps its preview as long as its link. */
export function useLinkPreviews(initial: LinkPreview | null | undefined, initialText: string) {
  const initialKey = initial?.url ?? '';
  const [links, setLinks] = useState<Links>(
    initial
      ? { previews: { [initialKey]: { data: initial, isDismissed: false } }, urls: [initialKey] }
      : { previews: {}, urls: [] },
  );
  // What sends the post reads them after a wait.
  const latest = useRef(links);
  const change = (next: Links) => {
    latest.current = next;
    setLinks(next);
  };
  const setPreview = (url: string, part: Partial<Preview>) => {
    const { previews, urls } = latest.current;
    const former = previews[url];
    if (former) change({ previews: { ...previews, [url]: { ...former, ...part } }, urls });
  };

  const pages = useRef(new Map<string, Promise<void>>());
  const read = (url: string) =>
    fetchStreamOgGet({ url }).then(
      // Not every page says its own address.
      (data) => setPreview(url, { data: data && { ...data, url: data.url || url } }),
      () => undefined,
    );
  const check = async (text: string) => {
    const [urls, [initialUrl]] = await Promise.all([getLinks(text), getLinks(initialText)]);
    const { previews } = latest.current;
    // The service names a page by the address that it was led to, not by the one in the text.
    const getFormer = (url: string) => previews[url] ?? (url === initialUrl ? previews[initialKey] : undefined);
    const added = urls.filter((url) => !getFormer(url));
    change({
      previews: Object.fromEntries(urls.map((url) => [url, getFormer(url) ?? { isDismissed: false }])),
      urls,
    });
    for (const url of added) pages.current.set(url, read(url));
  };

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const unchecked = useRef<string>(undefined);
  const checking = useRef(Promise.resolve());
  const checkNow = () => {
    clearTimeout(timer.current);
    const text = unchecked.current;
    unchecked.current = undefined;
    if (text !== undefined) checking.current = check(text).catch(() => undefined);
    return checking.current;
  };

  return {
    dismiss: () => {
      const active = findActive(latest.current);
      if (active) setPreview(active, { isDismissed: true });
    },
    /** What goes with the post: its page may still be being read. */
    fetchPreview: async () => {
      await checkNow();
      const reading = pages.current.get(findActive(latest.current) ?? '');
      if (reading) await withinLimit(() => reading, LONGEST_READING_MSEC).catch(() => undefined);
      return getActivePreview(latest.current);
    },
    onTextChange: (text: string) => {
      clearTimeout(timer.current);
      unchecked.current = text;
      timer.current = setTimeout(() => void checkNow(), WAIT_MSEC);
    },
    preview: getActivePreview(links),
  };
}
