/*
 * Keeps the guides of the locations in data.guides: anybody may read them, while adding, changing
 * and removing ask for an administrator. The sizes of pictures aren't taken from the request but
 * looked up among the uploaded files whenever a guide is written.
 */
import { randomUUID } from 'node:crypto';
import type { Guide, GuideMedia } from '@/suite/information/guides/types';
import type { Data } from '../data';
import { findById, removeById } from '../lists';
import { allow, findForAdmin, isAdmin } from '../rights';
import { openRoute, route } from '../router';

/** A guide names its files; how large they are is known since their upload was reserved. */
const withSizes = (data: Data, media: GuideMedia[]) =>
  media.map(({ key, url }) => {
    // A key without a file gives undefined sizes, which JSON leaves out.
    const file = data.files.get(key);
    return { height: file?.height, key, mime: file?.type, url, width: file?.width };
  });

export const guideRoutes = [
  openRoute('GET', '/guides/v1.0', ({ data, query }) => ({
    guides: data.guides.filter(({ organizationRef }) => organizationRef === query.get('organizationRef')),
  })),
  openRoute('GET', '/guides/v1.0/:guideId', ({ data, params }) => ({
    guide: findById(data.guides, params.guideId),
  })),
  route('POST', '/guides/v1.0', ({ body, data, user }) => {
    const { guide: draft } = body<{ guide: Omit<Guide, 'id'> }>();
    allow(isAdmin(data, user, draft.organizationRef));
    // The id and the media come after the draft, so they win over what it brought.
    const guide: Guide = { ...draft, id: randomUUID(), media: withSizes(data, draft.media) };
    data.guides.push(guide);
    return { guide };
  }),
  route('PUT', '/guides/v1.0/:guideId', ({ body, data, params, user }) => {
    const { guide } = body<{ guide: Guide }>();
    const held = findForAdmin(data, user, data.guides, params.guideId);
    // The held guide is changed in place: fields left out of the request stay, but media has to be
    // sent each time.
    return { guide: Object.assign(held, guide, { media: withSizes(data, guide.media) }) };
  }),
  route('DELETE', '/guides/v1.0/:guideId', ({ data, params, user }) =>
    removeById(data.guides, findForAdmin(data, user, data.guides, params.guideId).id),
  ),
];
