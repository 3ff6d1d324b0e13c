/*
 * Holds the values of a membership request and draws the field for its comment. useRequestForm
 * fills the form from the user and, when a request is being changed, from its earlier comment.
 * RequestComment takes that same form and binds its field to it through form.input, so the typed
 * text ends up among the form's values.
 */
import { useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import type { User } from '@/suite/people/types';
import { isFilled } from '@/utils/checks';

interface RequestValues {
  comment: string;
  /**
   * The one value with a rule: it must be filled, while the comment and the surname may stay
   * empty. A missing text starts as an empty string.
   */
  name: string;
  /**
   * Carried along with the values as it was passed in, and undefined when the caller names no
   * location.
   */
  organizationId?: string;
  surname: string;
}

/** A form with which somebody asks to become a member, or changes what they have asked. */
export const useRequestForm = (
  user: User | undefined,
  { comment, organizationId }: { comment?: string | null; organizationId?: string },
) =>
  useForm<RequestValues>({
    initial: { comment: comment ?? '', name: user?.name ?? '', organizationId, surname: user?.surname ?? '' },
    rules: { name: isFilled },
  });

export function RequestComment({ form }: { form: ReturnType<typeof useRequestForm> }) {
  const intl = useIntl();
  const label = intl.formatMessage({
    id: 'suite-modal-organization-user-request-to-join-comment-label',
    defaultMessage: 'Self-introduction',
  });
  const points = [
    intl.formatMessage({
      id: 'suite-modal-organization-user-request-to-join-comment-placeholder-1',
      defaultMessage: 'who you are',
    }),
    intl.formatMessage({
      id: 'suite-modal-organization-user-request-to-join-comment-placeholder-2',
      defaultMessage: 'which company you represent',
    }),
    intl.formatMessage({
      id: 'suite-modal-organization-user-request-to-join-comment-placeholder-3',
      defaultMessage: 'why are you requesting access to this app',
    }),
  ];
  // Heads the helper text, which comes to four lines in all: this one, then "• who you are" and
  // the two other points, each with its own bullet.
  const lead = intl.formatMessage({
    id: 'suite-modal-organization-user-request-to-join-comment-placeholder',
    defaultMessage: 'Please include:',
  });
  return (
    <SectionGroupInputTextarea
      {...form.input('comment')}
      iconLeftNameAndroid="notes"
      label={label}
      placeholder={label}
      textHelper={[lead, ...points.map((point) => `• ${point}`)].join('\n')}
    />
  );
}
