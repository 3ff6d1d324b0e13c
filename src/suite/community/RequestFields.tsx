import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { isFilled, ListItemInputText, SectionGroup, SectionGroupInputTextarea, useForm } from '../../components';
import type { User } from '../account/types';

interface RequestValues {
  comment: string;
  name: string;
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

interface Props {
  form: ReturnType<typeof useRequestForm>;
}

export function RequestNames({ form }: Props) {
  const intl = useIntl();
  const firstName = intl.formatMessage({ id: 'utils-fields-first-name', defaultMessage: 'First Name' });
  const lastName = intl.formatMessage({ id: 'utils-fields-last-name', defaultMessage: 'Last Name' });
  const textError = intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: firstName });
  return (
    <SectionGroup footerError={Platform.OS === 'ios' && !form.isValid('name') && textError}>
      <ListItemInputText
        {...form.input('name')}
        autoCapitalize="sentences"
        autoComplete="given-name"
        iconLeftNameAndroid="person-outline"
        isBorderBottom
        isRequired
        label={firstName}
        placeholder={firstName}
        textErrorAndroid={textError}
      />
      <ListItemInputText
        {...form.input('surname')}
        autoCapitalize="sentences"
        autoComplete="family-name"
        isPaddingLeftAndroid
        label={lastName}
        placeholder={lastName}
      />
    </SectionGroup>
  );
}

export function RequestComment({ form }: Props) {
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
