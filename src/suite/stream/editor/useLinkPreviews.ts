import { useEffect, useRef, useState } from 'react';
import { fetchStreamOgGet } from '../requests';
import type { LinkPreview } from '../types';

/** From the last letter until the links of a text are looked at. */
const WAIT_MSEC = 200;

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

/** What the pages say that a text links to. A post that is edited keeps its preview until the text changes. */
export function useLinkPreviews(initial: LinkPreview | null | undefined) {
  const [links, setLinks] = useState<Links>(
    initial
      ? { previews: { [initial.url]: { data: initial, isDismissed: false } }, urls: [initial.url] }
      : { previews: {}, urls: [] },
  );
  const known = useRef(links.urls);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const setPreview = (url: string, part: Partial<Preview>) =>
    setLinks((latest) => {
      const former = latest.previews[url];
      return former ? { ...latest, previews: { ...latest.previews, [url]: { ...former, ...part } } } : latest;
    });

  const check = async (text: string) => {
    // The parser is heavy, and most posts are written without a link.
    const urls = /:\/\/|www\./i.test(text)
      ? (await import('@/components/texts/markdown-links')).getMarkdownLinks(text)
      : [];
    const added = urls.filter((url) => !known.current.includes(url));
    known.current = urls;
    setLinks(({ previews }) => ({
      previews: Object.fromEntries(urls.map((url) => [url, previews[url] ?? { isDismissed: false }])),
      urls,
    }));
    for (const url of added) {
      fetchStreamOgGet({ url }).then(
        (data) => setPreview(url, { data }),
        () => undefined,
      );
    }
  };

  const active = findActive(links);
  return {
    dismiss: () => active && setPreview(active, { isDismissed: true }),
    onTextChange: (text: string) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => void check(text), WAIT_MSEC);
    },
    preview: active === undefined ? undefined : links.previews[active]?.data,
  };
}
