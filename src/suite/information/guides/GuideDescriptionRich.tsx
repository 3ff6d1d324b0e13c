/*
 * Renders a guide's Markdown and fits its pictures and videos to the column. A picture in the text
 * is looked up by URL among the guide's media; a match with a size is used directly, otherwise
 * `usePictureSize` measures the picture. Until a size is known, or if measuring fails, nothing is
 * drawn for it.
 */
import { useEffect, useState } from 'react';
import { Image, useWindowDimensions } from 'react-native';
import { CenterRowWrapper } from '@/components/layout/CenterRowWrapper';
import { COLUMN_MAX_WIDTH, EDGE } from '@/components/layout/sizes';
import { MediaPreview } from '@/components/media/MediaPreview';
import { TextMarkdown } from '@/components/texts/TextMarkdown';
import { TextWrapper } from '@/components/texts/TextWrapper';
import type { Guide, GuideMedia } from './types';

/** A guide's text with its pictures and videos, none of them larger than it was taken. */
export function GuideDescriptionRich({ guide: { description, media } }: { guide: Guide }) {
  return (
    <TextWrapper>
      <TextMarkdown
        renderPicture={({ alt, url }) => (
          <GuidePicture alt={alt} media={media.find((item) => item.url === url)} url={url} />
        )}
        selectable
      >
        {description}
      </TextMarkdown>
    </TextWrapper>
  );
}

interface Size {
  height: number;
  width: number;
}

/** Pictures that weren't uploaded with the guide tell their size themselves. */
function usePictureSize(url: string, { height, width }: Partial<GuideMedia> = {}): Size | undefined {
  const [ownSize, setOwnSize] = useState<Size>();
  // A height or width of zero counts as unknown as well, which also keeps the division by
  // `size.width` sound for uploaded media.
  const isKnown = Boolean(height && width);
  useEffect(() => {
    if (isKnown) return;
    // Browsers answer these functions only, and give no promise.
    Image.getSize(
      url,
      (width, height) => setOwnSize({ height, width }),
      () => undefined,
    );
  }, [isKnown, url]);
  return height && width ? { height, width } : ownSize;
}

interface PictureProps {
  alt: string;
  media?: GuideMedia;
  url: string;
}

function GuidePicture({ alt, media, url }: PictureProps) {
  const window = useWindowDimensions();
  const size = usePictureSize(url, media);
  if (!size) return null;
  // Takes the smaller of the picture's width and the column without its two edges. With 300
  // available, a picture of 600 by 400 becomes 300 by 200, and one of 200 by 100 keeps its size.
  const width = Math.min(size.width, Math.min(window.width, COLUMN_MAX_WIDTH) - 2 * EDGE);
  return (
    <CenterRowWrapper>
      <MediaPreview
        alt={alt}
        mime={media?.mime}
        styleHeight={(size.height * width) / size.width}
        styleWidth={width}
        url={url}
      />
    </CenterRowWrapper>
  );
}
