/*
 * Turns a handwritten list of posts into the flat activity and reaction records of a stream. Each
 * post nests its comments and likes, and createStreamData pulls these apart and links them again
 * by ids made from the post's id. Times are written as hours before a moment that the caller hands
 * in, so the same moment gives the same data. People appear only as ids, and neither totals nor
 * user records are included.
 */
import type { Activity, ActivityAttachments, ActivityReaction } from '@/suite/stream/types';
import { hourMsec } from '../time';

/** Whether the locations offer it, and who sees it there. */
export const streamFeatures = { streamEnabled: true, streamVisibilityType: 'members' } as const;

/** What is counted, and who wrote it, is told with the answer. */
export type StoredActivity = Omit<Activity, 'ownReactions' | 'reactionCounts' | 'user'>;
/**
 * The writer is kept as an id in userRef, in place of the whole user.
 */
export type StoredReaction = Omit<ActivityReaction, 'childrenCounts' | 'ownChildren' | 'user'> & { userRef: string };

interface Comment {
  by: string;
  /**
   * Counts back from the moment given to createStreamData, not from the post. To come after its
   * post, a comment needs the smaller number: 3.6 under a post of 4.2 was written 36 minutes after
   * it.
   */
  hoursAgo: number;
  /**
   * Ids of users, each at most once, because the id of a like is made from the person and the
   * thing liked. A name listed twice would give two reactions with one id.
   */
  likes?: string[];
  text: string;
}

interface Post {
  attachments?: ActivityAttachments;
  by: string;
  comments?: Comment[];
  hoursAgo: number;
  /**
   * Has to be unique among the posts, since the ids of their comments and likes are built on it
   * and reactions point back to it.
   */
  id: string;
  isPinned?: boolean;
  likes?: string[];
  locale?: string;
  /**
   * Needed only for a post outside 'old-brewery', which createStreamData fills in otherwise.
   */
  organizationRef?: string;
  text: string;
}

/**
 * The name becomes both the key and the end of the address, and the type is fixed, so only JPEG
 * names belong here.
 */
const getPhotos = (...names: string[]): ActivityAttachments => ({
  media: names.map((name) => ({ key: name, mime: 'image/jpeg', url: `/storage/${name}` })),
});

/**
 * In hours, the unit of hoursAgo: day + 3 means 27 hours ago.
 */
const day = 24;

/**
 * Not sorted by time: 'last-swim' at 2.1 hours follows 'oranges' at 4.2, and 'harbour-morning' at
 * 7 stands last. createStreamData keeps this order, so whoever needs the newest first has to sort
 * by createDate.
 */
const posts: Post[] = [
  {
    attachments: getPhotos('breakfast.jpg'),
    by: 'clara',
    comments: [
      { by: 'amir', hoursAgo: 3.6, likes: ['leo', 'mei', 'elif'], text: 'Where are the oranges from?' },
      {
        by: 'clara',
        hoursAgo: 3.3,
        likes: ['amir'],
        text: '@amir The market by the bridge. Take two, there’s a second crate.',
      },
      { by: 'elif', hoursAgo: 2.5, text: 'Saved me this morning.' },
      { by: 'mei', hoursAgo: 1.2, text: 'I’ll bring bread tomorrow.' },
    ],
    hoursAgo: 4.2,
    id: 'oranges',
    isPinned: true,
    likes: ['amir', 'elif', 'leo', 'mei', 'jonas', 'piotr'],
    text: 'There’s breakfast on the long table until eleven.',
  },
  {
    attachments: {
      og: {
        image: '/storage/harbour.jpg',
        title: 'Six jetties to jump off before work',
        url: 'https://tideandtimber.example/jetties',
      },
    },
    by: 'leo',
    comments: [
      { by: 'jonas', hoursAgo: 1.5, text: 'How cold was it?' },
      { by: 'leo', hoursAgo: 1.4, likes: ['jonas', 'clara'], text: '@jonas Let’s say I typed this with mittens on.' },
    ],
    hoursAgo: 2.1,
    id: 'last-swim',
    likes: ['leo', 'clara', 'jonas', 'nora'],
    text: 'Last swim of the season. https://tideandtimber.example/jetties #harbourloft',
  },
  {
    attachments: getPhotos('shelf.jpg', 'lamp.jpg'),
    by: 'mei',
    hoursAgo: day + 3,
    id: 'new-mugs',
    likes: ['nora', 'elif'],
    locale: 'de',
    text: 'Die neuen Becher sind da. Nehmt euch einen, sie gehören allen.',
  },
  {
    by: 'amir',
    comments: [{ by: 'piotr', hoursAgo: day + 5, text: 'The stapler is with me, sorry.' }],
    hoursAgo: day + 6,
    id: 'borrowed',
    likes: ['nora', 'leo', 'clara', 'elif'],
    text: 'I went through the shared drawer. Missing, and dearly missed:\n\n- the **long** stapler\n- both rulers\n- the tape that really sticks\n\nNo questions asked. #borrowed',
  },
  {
    by: 'elif',
    comments: [{ by: 'mei', hoursAgo: 2 * day, likes: ['elif'], text: 'Lemon at the end changes everything.' }],
    hoursAgo: 2 * day + 2,
    id: 'soup-recipe',
    likes: ['mei', 'jonas', 'clara', 'amir', 'nora'],
    text: 'Many of you asked what was in the lentil soup. Red lentils, carrots, cumin, and an onion that got **forty minutes** of nobody touching it. #soup',
  },
  {
    attachments: getPhotos('lamp.jpg'),
    by: 'nora',
    hoursAgo: 3 * day,
    id: 'evening-light',
    likes: ['leo', 'clara'],
    text: 'The new lamps over the long table are on a dimmer now. The switch is behind the second pillar. #oldbrewery',
  },
  {
    by: 'jonas',
    comments: [{ by: 'nora', hoursAgo: 4 * day, text: 'The yard is yours on Saturday.' }],
    hoursAgo: 4 * day + 1,
    id: 'bike-repair',
    likes: ['piotr'],
    text: 'I have a repair stand and a free Saturday. Bring your bicycle, I bring the oil.',
  },
  {
    by: 'piotr',
    hoursAgo: 5 * day,
    id: 'first-week',
    likes: ['nora', 'mei', 'amir', 'elif', 'clara', 'jonas'],
    text: 'My first week here. Five people have shown me the coffee machine, and each of them showed me a different way.',
  },
  {
    attachments: getPhotos('shelf.jpg'),
    by: 'clara',
    hoursAgo: 6 * day,
    id: 'free-plants',
    text: 'These two need a window and somebody who forgets to water them. I’m too good to them. #plants',
  },
  {
    by: 'mei',
    hoursAgo: 8 * day,
    id: 'translation',
    likes: ['leo'],
    text: 'Looking for somebody who reads Danish and has twenty minutes. I pay in cake.',
  },
  {
    by: 'nora',
    hoursAgo: 10 * day,
    id: 'heating',
    likes: ['jonas', 'piotr'],
    text: 'The heating starts on Monday. Until then there are blankets in the basket by the door. #oldbrewery',
  },
  {
    by: 'amir',
    hoursAgo: 13 * day,
    id: 'book-shelf',
    likes: ['clara'],
    text: 'The shelf on the first floor takes books, and gives books. Somebody has already left a very good one about bridges. #borrowed',
  },
  {
    attachments: getPhotos('harbour.jpg'),
    by: 'ines',
    comments: [{ by: 'nora', hoursAgo: 5, text: 'I’ll take the noon train.' }],
    hoursAgo: 7,
    id: 'harbour-morning',
    likes: ['nora'],
    organizationRef: 'harbour-loft',
    text: 'Nobody in before nine, and this in front of the window.',
  },
];

export function createStreamData(now: Date) {
  // Fractions of an hour work: with now at 12:00 UTC, 4.2 hours give 07:48. The ISO strings are
  // all in UTC, so they also sort by time as plain text.
  const getDate = (hoursAgo: number) => new Date(now.getTime() - hoursAgo * hourMsec).toISOString();
  // Comments and likes are left behind here and come back as reactions below. The defaults apply
  // to what a post leaves out, so most posts need no locale, location or pin.
  const activities = posts.map(
    ({ attachments, by, hoursAgo, id, isPinned = false, locale = 'en', organizationRef = 'old-brewery', text }) => ({
      attachments,
      createDate: getDate(hoursAgo),
      id,
      isPinned,
      locale,
      organizationRef,
      text,
      userRef: by,
    }),
  );
  // A like of a comment carries the post's activityRef too, and parentReactionRef tells it from a
  // like of the post itself. So amir's like of the post is 'amir-likes-oranges', and leo's of its
  // first comment is 'leo-likes-oranges-comment-1'. The empty default covers posts and comments
  // that nobody liked.
  const createLikes = (activityRef: string, people: string[] = [], parentReactionRef?: string) =>
    people.map(
      (userRef): StoredReaction => ({
        activityRef,
        data: {},
        id: `${userRef}-likes-${parentReactionRef ?? activityRef}`,
        parentReactionRef,
        type: 'like',
        userRef,
      }),
    );
  // Likes of the post come first, then each comment directly followed by its own likes. For
  // 'oranges' that makes 6 likes, 4 comments and 4 likes of comments, 14 reactions in all.
  const reactions = posts.flatMap(({ comments = [], id, likes }) => [
    ...createLikes(id, likes),
    ...comments.flatMap(({ by, hoursAgo, likes: commentLikes, text }, index): StoredReaction[] => {
      // Numbered by position from 1, so a comment put in front of others changes their ids, and
      // those of their likes with them.
      const commentId = `${id}-comment-${index + 1}`;
      return [
        { activityRef: id, createDate: getDate(hoursAgo), data: { text }, id: commentId, type: 'comment', userRef: by },
        ...createLikes(id, commentLikes, commentId),
      ];
    }),
  ]);
  // The cast also hides a required field that the mapping above forgets, so check it by hand when
  // Activity grows. The reactions need no cast, as they are typed where they are made.
  return { activities: activities as StoredActivity[], reactions };
}
