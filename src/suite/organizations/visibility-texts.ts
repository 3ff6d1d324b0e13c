/*
 * Turns a visibility value into the words that people read, and lists the values that a picker can
 * offer. Two message tables share one lookup, made once for the labels and once for the
 * descriptions, so both treat an absent or unfamiliar value alike. The caller passes its own
 * `intl`, because the lookup is a plain function and not a hook.
 */
import { defineMessages, type IntlShape } from 'react-intl';
import type { VisibilityType } from './types';

/** What pickers offer, in their order. */
export const VISIBILITY_TYPES_ARRAY = ['admins', 'members', 'networkMembers', 'public'] as const;
/**
 * The same order with `company` in second place, between `admins` and `members`.
 */
export const VISIBILITY_TYPES_ARRAY_WITH_COMPANY = [
  'admins',
  'company',
  'members',
  'networkMembers',
  'public',
] as const;

/**
 * Keyed by `VisibilityType`, so a value added to that type doesn't compile until it has a label
 * here.
 */
const labels = defineMessages<VisibilityType>({
  admins: { id: 'utils-visibility-label-admins', defaultMessage: 'Administrators' },
  company: { id: 'utils-visibility-label-company', defaultMessage: 'Company Members' },
  members: { id: 'utils-visibility-label-members', defaultMessage: 'Location Members' },
  networkMembers: { id: 'utils-visibility-label-network-members', defaultMessage: 'Network Members' },
  public: { id: 'utils-visibility-label-public', defaultMessage: 'Public' },
});

const descriptions = defineMessages<VisibilityType>({
  admins: { id: 'utils-visibility-description-admins', defaultMessage: 'Visible to administrators only.' },
  company: { id: 'utils-visibility-description-company', defaultMessage: 'Visible to company members only.' },
  members: { id: 'utils-visibility-description-members', defaultMessage: 'Visible to members in their location.' },
  networkMembers: {
    id: 'utils-visibility-description-network-members',
    defaultMessage: 'Visible to members from any location.',
  },
  public: { id: 'utils-visibility-description-public', defaultMessage: 'Visible to anyone.' },
});

/** Nothing where it was never said who may see, nor for what the service has learnt since this app was built. */
const createGetText =
  (texts: typeof labels) =>
  (intl: IntlShape, visibility: VisibilityType | null | undefined): string | undefined =>
    visibility && Object.hasOwn(texts, visibility) ? intl.formatMessage(texts[visibility]) : undefined;

/**
 * In English `company` gives "Company Members"; null gives undefined, so callers need a case for
 * no text.
 */
export const getVisibilityLabel = createGetText(labels);
export const getVisibilityDescription = createGetText(descriptions);
