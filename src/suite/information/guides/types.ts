import type { Fetched } from '@/store/actions';

/** A text with pictures and videos that a location's administrators publish for its members. */
export interface Guide {
  /** Markdown: each of `media` stands in it as an image link. */
  description: string;
  id: string;
  media: GuideMedia[];
  organizationRef: string;
  title: string;
}

export interface GuideMedia {
  height?: number | null;
  key: string;
  mime?: string | null;
  url: string;
  width?: number | null;
}

export interface GuideActions {
  FETCH_GUIDES_GET_SUCCESS: Fetched<{ organizationId: string }, { guides: Guide[] }>;
  FETCH_GUIDE_CREATE_SUCCESS: Fetched<{ guide: Omit<Guide, 'id'> }, { guide: Guide }>;
  FETCH_GUIDE_DELETE_SUCCESS: Fetched<{ guideId: string }>;
  FETCH_GUIDE_GET_SUCCESS: Fetched<{ guideId: string }, { guide: Guide }>;
  FETCH_GUIDE_UPDATE_SUCCESS: Fetched<{ guide: Guide; guideId: string }, { guide: Guide }>;
}
