/*
 * Shows an organization's posts with one hashtag: `useStream` supplies the feed for both values,
 * and `StreamBody` displays it or the text for an empty one.
 */
import { useIntl } from 'react-intl';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import type { ScreenProps } from '@/navigation/table';
import { StreamBody } from './StreamBody';
import { useStream } from './useStream';

export default function PageOrganizationStreamHashtag({
  hashtag,
  organizationId,
}: ScreenProps<'PageOrganizationStreamHashtag'>) {
  const intl = useIntl();
  // The hashtag comes without its sign, which is added only for the title.
  const feed = useStream(organizationId, hashtag);
  return (
    <>
      <NavBarForPages titleText={`#${hashtag}`} />
      <StreamBody
        feed={feed}
        hashtag={hashtag}
        organizationId={organizationId}
        textEmpty={intl.formatMessage({ defaultMessage: 'All posts with the selected hashtag will show up here.' })}
      />
    </>
  );
}
