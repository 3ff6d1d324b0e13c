/*
 * Picks the word that follows a number, in the form the language of the intl asks for. getNoun
 * gets the plural category of the number, narrows it to one of the three forms in the table and
 * formats that message. The forms have ids of their own because "few" and "other" read the same in
 * English and their text couldn't tell them apart.
 */
import { defineMessages, type IntlShape } from 'react-intl';

/** What stands after a number; languages have up to three forms of it. */
const nouns = {
  applications: defineMessages({
    few: { id: 'applications-few', defaultMessage: 'applications' },
    one: { id: 'application-one', defaultMessage: 'application' },
    other: { id: 'applications-other', defaultMessage: 'applications' },
  }),
  attendees: defineMessages({
    few: { id: 'attendees-few', defaultMessage: 'attendees' },
    one: { id: 'attendee-one', defaultMessage: 'attendee' },
    other: { id: 'attendees-other', defaultMessage: 'attendees' },
  }),
  bookings: defineMessages({
    few: { id: 'bookings-few', defaultMessage: 'bookings' },
    one: { id: 'booking-one', defaultMessage: 'booking' },
    other: { id: 'bookings-other', defaultMessage: 'bookings' },
  }),
  comments: defineMessages({
    few: { id: 'comments-few', defaultMessage: 'comments' },
    one: { id: 'comment-one', defaultMessage: 'comment' },
    other: { id: 'comments-other', defaultMessage: 'comments' },
  }),
  companies: defineMessages({
    few: { id: 'companies-few', defaultMessage: 'companies' },
    one: { id: 'company-one', defaultMessage: 'company' },
    other: { id: 'companies-other', defaultMessage: 'companies' },
  }),
  likes: defineMessages({
    few: { id: 'likes-few', defaultMessage: 'likes' },
    one: { id: 'like-one', defaultMessage: 'like' },
    other: { id: 'likes-other', defaultMessage: 'likes' },
  }),
  members: defineMessages({
    few: { id: 'members-few', defaultMessage: 'members' },
    one: { id: 'member-one', defaultMessage: 'member' },
    other: { id: 'members-other', defaultMessage: 'members' },
  }),
  orders: defineMessages({
    few: { id: 'orders-few', defaultMessage: 'orders' },
    one: { id: 'order-one', defaultMessage: 'order' },
    other: { id: 'orders-other', defaultMessage: 'orders' },
  }),
  plans: defineMessages({
    few: { id: 'plans-few', defaultMessage: 'plans' },
    one: { id: 'plan-one', defaultMessage: 'plan' },
    other: { id: 'plans-other', defaultMessage: 'plans' },
  }),
  posts: defineMessages({
    few: { id: 'posts-few', defaultMessage: 'posts' },
    one: { id: 'post-one', defaultMessage: 'post' },
    other: { id: 'posts-other', defaultMessage: 'posts' },
  }),
  tickets: defineMessages({
    few: { id: 'tickets-few', defaultMessage: 'tickets' },
    one: { id: 'ticket-one', defaultMessage: 'ticket' },
    other: { id: 'tickets-other', defaultMessage: 'tickets' },
  }),
  visits: defineMessages({
    few: { id: 'visits-few', defaultMessage: 'visits' },
    one: { id: 'visit-one', defaultMessage: 'visit' },
    other: { id: 'visits-other', defaultMessage: 'visits' },
  }),
};

/**
 * Taken from the table, so a new entry there is at once a valid noun, and all its forms must exist
 * for getNoun to compile.
 */
export type Noun = keyof typeof nouns;

/**
 * The categories "zero", "two" and "many" have no message and fall back to "other". In Russian 1
 * is "one" and 2 is "few", but 5 is "many", so the translation of "other" has to suit 5.
 */
const hasForm = (category: string): category is 'few' | 'one' => category === 'few' || category === 'one';

/**
 * Returns the word alone; the caller places the number.
 */
export function getNoun(intl: IntlShape, noun: Noun, number: number): string {
  // In English 1 gives "one", while 0, 2 and NaN give "other"; "few" never comes up.
  const category = intl.formatPlural(number);
  return intl.formatMessage(nouns[noun][hasForm(category) ? category : 'other']);
}
