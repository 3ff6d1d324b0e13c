/*
 * Turns a short list of news into product updates dated back from the given moment, so they keep
 * their age whenever the service starts.
 */
import type { ProductUpdate } from '@/suite/product/updates/types';

const dayMsec = 24 * 60 * 60 * 1000;

/**
 * Read by position: an entry with a locale but no picture needs undefined in between.
 */
type News = [title: string, daysAgo: number, description: string, picture?: string, locale?: string];

/**
 * Newest first. The ids rest on this order.
 */
const news: News[] = [
  [
    'Visitors check themselves in',
    2,
    'Put a tablet at the door. Guests type the six digits from their email, and the host hears of it before the kettle has boiled.',
    'reception.png',
  ],
  [
    'A month of bills at once',
    8,
    'Open **Bills**, choose a month and send them all with one tap. Drafts stay drafts until you say so.',
  ],
  [
    'All rooms side by side',
    22,
    'The calendar shows every room of a day in columns. Drag your eyes across, then tap the gap.',
    'calendar.png',
  ],
  [
    'Schließfächer im Tarif',
    40,
    'Zusätze wie Schließfach oder Briefkasten stehen jetzt im Tarif und auf derselben Rechnung.',
    undefined,
    'de',
  ],
  ['Quieter notifications', 61, 'Events and benefits are announced once a day, in the morning.'],
  ['Plans by the year', 90, 'For fellows and founders who stay: one price, one bill, twelve months.'],
];

/**
 * Ids count down from the length of the list: the first of six gets 6, the last 1. A new entry at
 * the top therefore leaves the older ids unchanged.
 */
const createProductUpdates = (now: Date): ProductUpdate[] =>
  news.map(([title, daysAgo, description, picture, locale = 'en'], index) => ({
    createDate: new Date(now.getTime() - daysAgo * dayMsec).toISOString(),
    description,
    id: news.length - index,
    imageUrl: picture && `/storage/${picture}`,
    locale,
    title,
  }));

export const createProductData = (now: Date) => ({ productUpdates: createProductUpdates(now) });
