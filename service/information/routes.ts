import { randomUUID } from 'node:crypto';
import type { Guide, GuideMedia } from '../../src/suite/information/guides/types';
import type { Data } from '../data';
import { findById, removeById, updateById } from '../lists';
import { openRoute, route } from '../router';

/** A guide names its files; how large they are is known since their upload was reserved. */
const withSizes = (data: Data, media: GuideMedia[]) =>
  media.map(({ key, url }) => {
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
  route('POST', '/guides/v1.0', ({ body, data }) => {
    const { guide: draft } = body<{ guide: Omit<Guide, 'id'> }>();
    const guide: Guide = { ...draft, id: randomUUID(), media: withSizes(data, draft.media) };
    data.guides.push(guide);
    return { guide };
  }),
  route('PUT', '/guides/v1.0/:guideId', ({ body, data, params }) => {
    const { guide } = body<{ guide: Guide }>();
    const changes = { ...guide, media: withSizes(data, guide.media) };
    return { guide: updateById(data.guides, params.guideId, changes) };
  }),
  route('DELETE', '/guides/v1.0/:guideId', ({ data, params }) => removeById(data.guides, params.guideId)),
];
