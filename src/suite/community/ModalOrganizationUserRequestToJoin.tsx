/*
 * Offers a form for asking to join a location, or a not-found page when there is no signed-in user
 * or no location left to join. The outer component takes the list of locations once, when it
 * mounts, and passes it with the user to RequestForm. That form sends the request, reports success
 * and closes the modal.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyErrorNotFound } from '@/components/bodies/PageBodyError';
import { FooterSubmit } from '@/components/buttons/FooterSubmit';
import { alertSuccess } from '@/components/feedback/alerts';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { NameFields } from '@/suite/account/profile/NameFields';
import type { Organization } from '@/suite/organizations/types';
import { getUserLoggedIn } from '@/suite/people/selectors';
import type { User } from '@/suite/people/types';
import { RequestComment, useRequestForm } from './RequestFields';
import { fetchMembershipRequestCreate } from './requests';
import { getOrganizationsToJoin } from './selectors';

export default function ModalOrganizationUserRequestToJoin() {
  const intl = useIntl();
  const { close } = useScreen();
  const user = useAppSelector(getUserLoggedIn);
  // Sending the request takes its location off the list, while the form is still there.
  const [organizations] = useState(useAppSelector(getOrganizationsToJoin));
  // RequestForm relies on this check: it needs a user for userRef and at least one location to
  // preselect.
  if (user && organizations.length) return <RequestForm organizations={organizations} user={user} />;
  return (
    <PageBodyErrorNotFound
      onReturnToHomeTap={close}
      text={intl.formatMessage({
        id: 'suite-modal-organization-user-request-to-join-no-workspace',
        defaultMessage: 'There is no location to join.',
      })}
    />
  );
}

/**
 * Kept apart from the modal so that its hooks run with a user and a list that are known to exist.
 */
function RequestForm({ organizations, user }: { organizations: readonly Organization[]; user: User }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The first location is preselected, so with locations A and B the form starts on A and can be
  // sent without touching the select.
  const form = useRequestForm(user, { organizationId: organizations[0]?.id });
  // The values are split in two: the comment and the location belong to the request, while name
  // and surname go along as changes to the user.
  const send = () =>
    form.submit(async ({ comment, name, organizationId, surname }) => {
      await dispatch(
        fetchMembershipRequestCreate({
          membershipRequest: { comment, organizationRef: organizationId, userRef: user.id },
          user: { name, surname },
        }),
      );
      const text = intl.formatMessage({
        id: 'suite-alerts-success-organization-request-to-join',
        defaultMessage: 'Request successfully sent.',
      });
      // Reached only once the request has been created. If the dispatch rejects, there is neither
      // a success message nor a closed modal.
      alertSuccess({ text });
      await close();
    });
  // The select shows titles but stores ids, and the chosen id is what send passes on as
  // organizationRef.
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <NameFields form={form} />
        <SectionGroup>
          <ListItemSelect
            {...form.select('organizationId')}
            iconLeftNameAndroid="business"
            items={organizations.map(({ id, title }) => ({ key: id, label: title, value: id }))}
            label={intl.formatMessage({
              id: 'suite-modal-organization-user-request-to-join-workspace-label',
              defaultMessage: 'Location',
            })}
          />
        </SectionGroup>
        <RequestComment form={form} />
      </ModalBodyKeyboardAwareScrollView>
      <FooterSubmit
        form={form}
        label={intl.formatMessage({
          id: 'suite-modal-organization-user-request-to-join-button',
          defaultMessage: 'Request',
        })}
        onTap={send}
      />
    </ModalBodyColumn>
  );
}
