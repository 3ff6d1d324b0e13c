/*
 * Describes the requests for guides, each with the action that its success dispatches;
 * guides-slice turns these actions into stored guides. Screens use the exported ones and read the
 * results through the selectors.
 */
import { defineMessage } from 'react-intl';
import { inList } from '@/store/creations/made';
import { dispatching } from '@/store/request';
import { updating } from '@/store/updating';
import type { Guide } from './types';

export const fetchGuidesGet = dispatching('FETCH_GUIDES_GET_SUCCESS', {
  path: '/guides/v1.0',
  list: 'guides',
  query: ({ organizationId }) => ({ organizationRef: organizationId }),
});

export const fetchGuideGet = dispatching('FETCH_GUIDE_GET_SUCCESS', {
  path: '/guides/v1.0/:guideId',
  // When the service no longer has the guide, the stored copy has to go too, or the page would
  // keep showing it.
  gone: ({ guideId: id }) => ({ type: 'RECORD_REMOVE', id, list: 'guides' }),
});

export const fetchGuideCreate = dispatching('FETCH_GUIDE_CREATE_SUCCESS', {
  method: 'POST',
  path: '/guides/v1.0',
  // The type leaves out the id, which the service assigns.
  body: ({ guide }: { guide: Omit<Guide, 'id'> }) => ({ guide }),
  creates: {
    name: 'guide',
    label: defineMessage({ defaultMessage: 'Guide' }),
    find: inList((guide) => fetchGuidesGet({ organizationId: guide.organizationRef }), 'guides', [
      'description',
      'title',
    ]),
    // The service doesn't say since when there is one.
    isUnique: true,
  },
});

/**
 * Not exported, because it sends a whole guide; callers that have only an edit go through
 * `fetchGuideUpdate`.
 */
const sendGuide = dispatching('FETCH_GUIDE_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/guides/v1.0/:guideId',
  // The service itself knows the type and size of each file.
  body: ({ guide }: { guide: Guide }) => ({
    guide: { ...guide, media: guide.media.map(({ key, url }) => ({ key, url })) },
  }),
});

/**
 * Joins reading and sending, so that a caller passes just `edit` and `guideId`, although the PUT
 * needs the full guide.
 */
export const fetchGuideUpdate = updating('guide', fetchGuideGet, sendGuide);

export const fetchGuideDelete = dispatching('FETCH_GUIDE_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/guides/v1.0/:guideId',
  answer: 'ignored',
});
