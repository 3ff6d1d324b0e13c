import type { Fetched } from '@/store/actions';
import type { FeedRequest } from '@/store/feed';
import type { User } from '@/suite/people/types';

export type ActivityReactionType = 'comment' | 'like';

type ByReactionType<Value> = { [Type in ActivityReactionType]?: Value };

/** A like or a comment, of a post or of one of its comments. */
export interface ActivityReaction {
  activityRef: string;
  childrenCounts?: ByReactionType<number> | null;
  createDate?: string;
  /** Empty for a like. */
  data?: { mentions?: { id: string; value: string }[] | null; text?: string | null } | null;
  id: string;
  /** The signed-in person's likes of this comment. */
  ownChildren?: ByReactionType<ActivityReaction[]> | null;
  /** The comment that this answers or likes. */
  parentReactionRef?: string | null;
  type: ActivityReactionType;
  user?: User | null;
  userRef?: string | null;
}

export interface LinkPreview {
  [field: string]: unknown;
  image?: string | null;
  title?: string | null;
  url?: string | null;
}

export interface ActivityAttachments {
  media?: { key: string; mime?: string | null; url: string }[] | null;
  og?: LinkPreview | null;
}

/** A post in a location's stream. */
export interface Activity {
  attachments?: ActivityAttachments | null;
  createDate: string;
  id: string;
  isPinned?: boolean;
  /** The language of the text. */
  locale?: string | null;
  organizationRef: string;
  /** The signed-in person's own, the newest first. */
  ownReactions?: ByReactionType<ActivityReaction[]> | null;
  reactionCounts?: ByReactionType<number> | null;
  /** Markdown with hashtags, and with people as @ and their id. */
  text?: string | null;
  user?: User | null;
  userRef: string;
}

export type ActivityDraft = Pick<Activity, 'attachments' | 'organizationRef' | 'text'>;

export type ActivityReactionDraft = Pick<ActivityReaction, 'activityRef' | 'data' | 'parentReactionRef' | 'type'>;

export interface StreamActions {
  ACTIVITY_DELETE: { activityId: string };
  FETCH_ACTIVITY_CREATE_SUCCESS: Fetched<{ activity: ActivityDraft }, { activity: Activity }>;
  FETCH_ACTIVITY_DELETE_SUCCESS: Fetched<{ activityId: string }>;
  FETCH_ACTIVITY_GET_SUCCESS: Fetched<{ activityId: string }, { activity: Activity; users?: User[] }>;
  FETCH_ACTIVITY_PIN_SUCCESS: Fetched<{ activityId: string }>;
  FETCH_ACTIVITY_REACTION_ADD_SUCCESS: Fetched<{ activityId: string }, { reaction: ActivityReaction }>;
  FETCH_ACTIVITY_REACTION_REMOVE_SUCCESS: Fetched<{
    activityId: string;
    reactionId: string;
    reactionKind: ActivityReactionType;
  }>;
  FETCH_ACTIVITY_UNPIN_SUCCESS: Fetched<{ activityId: string }>;
  FETCH_ACTIVITY_UPDATE_SUCCESS: Fetched<{ activity: Activity }, { activity: Activity }>;
  FETCH_ORGANIZATION_ACTIVITIES_GET_SUCCESS: Fetched<
    FeedRequest & { hashtag?: string; organizationRef: string; userRef?: string },
    {
      activities: Activity[];
      activitiesDeleted?: string[] | null;
      searchQueryNext?: string | null;
      searchToken: string;
      users: User[];
    }
  >;
}
