/*
 * Takes a guest's details and a host, and sends them as a visit request. `useForm` holds the
 * values; the host is picked in a modal that writes back through `form.change`. Once the request
 * has gone through, the name from the answer switches the screen to `RequestSent`. Both states sit
 * in an `IdleWatch` that closes the screen, so no details are left for the next guest.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { useForm } from '@/components/helpers/useForm';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { useSentWork } from '@/components/nav-bars/ScreenFrame';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useOpenedEvent } from '@/store/useUsageEvents';
import type { Organization } from '@/suite/organizations/types';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { useTheme } from '@/utils/theme';
import { getVisitor, VisitorFields, visitorInitial, visitorRules } from '../VisitorFields';
import { IdleWatch } from './IdleWatch';
import { PrivacyConsent } from './PrivacyConsent';
import { fetchVisitRequestCreate, type VisitHost } from './requests';

interface Props {
  organization: Organization;
}

/** A guest without a code asks a host to be received. */
export default function ModalOrganizationVisitRequestCreateNative({ organization }: Props) {
  const intl = useIntl();
  const { close, openModal } = useScreen();
  const { id: organizationId, networkRef: networkId } = organization;
  useOpenedEvent('AMPLITUDE_EVENT_VISIT_REQUEST_CREATE_OPENED', { networkId, organizationId });
  // Doubles as the switch between form and confirmation: undefined until the request has
  // succeeded.
  const [nameSent, setNameSent] = useState<string>();
  // The host joins the shared visitor fields. Its rule is added last, so an invalid host gets the
  // focus after name, email and phone number.
  const form = useForm({
    initial: { ...visitorInitial, host: undefined as VisitHost | undefined },
    rules: { ...visitorRules, host: (host: VisitHost | undefined) => host !== undefined },
  });
  const { host } = form.values;

  // The host is split off, so `getVisitor` receives just the visitor's own fields. If the request
  // throws, `setNameSent` isn't reached and the form stays in place.
  const request = () =>
    form.submit(async ({ host: chosen, ...visitor }) => {
      // By its type the host may be undefined though the rule demands one; the fallback keeps
      // `userRefHost` a string.
      const { visitorName } = await fetchVisitRequestCreate({
        visitRequest: { ...getVisitor(visitor), organizationRef: organizationId, userRefHost: chosen?.id ?? '' },
      });
      setNameSent(visitorName);
    });
  // The current host goes along so that its row is marked. `onIdle` is the `close` of this form,
  // which the modal calls after closing itself.
  const chooseHost = () =>
    openModal('ModalOrganizationVisitHostSelectNative', {
      host,
      onIdle: close,
      onSelect: (chosen) => form.change({ host: chosen }),
      organizationId,
    });
  const hostLabel = intl.formatMessage({ defaultMessage: 'Host' });

  // Stands below all hooks, so their order is the same in every render. `RequestSent` replaces the
  // form's whole tree, and its own `IdleWatch` begins with a full minute.
  if (nameSent !== undefined) return <RequestSent onIdle={close} visitorName={nameSent} />;
  // The time stands still while the request is under way and begins anew when it ends, so the
  // screen isn't closed before the guest learns the outcome. Each change of the form's values
  // restarts it as well. `PrivacyConsent` has to be inside, since it asks this watch for more time
  // to read.
  return (
    <IdleWatch isBusy={form.isBusy} onIdle={close} typed={form.values}>
      <ModalBodyColumn>
        <ModalBodyKeyboardAwareScrollView>
          <VisitorFields
            form={form}
            textEmail={intl.formatMessage({
              defaultMessage: "Double check the email. We'll use it to send visit details upon approval.",
            })}
          />
          <SectionGroup
            footer={intl.formatMessage({
              defaultMessage: "We'll ask the selected host to approve your visit request.",
            })}
            footerError={
              !form.isValid('host') && intl.formatMessage({ defaultMessage: 'Select a {value}.' }, { value: hostLabel })
            }
            header={intl.formatMessage({ defaultMessage: 'Visit' })}
          >
            <ListItemLabelValue
              iconLeftNameAndroid="people-outline"
              isDisabled={form.isBusy}
              label={hostLabel}
              onTap={chooseHost}
              value={
                host
                  ? getUserFullNameForMembershipActivated(intl, host)
                  : intl.formatMessage({ defaultMessage: 'Not Selected' })
              }
            />
          </SectionGroup>
        </ModalBodyKeyboardAwareScrollView>
        <ButtonsFooterWrapper>
          <PrivacyConsent />
          <ButtonBigPrimary
            isDisabled={!form.canSubmit && !form.isBusy}
            isLoading={form.isBusy}
            label={intl.formatMessage({ defaultMessage: 'Request' })}
            onTap={request}
          />
        </ButtonsFooterWrapper>
      </ModalBodyColumn>
    </IdleWatch>
  );
}

/**
 * Confirms the request by the guest's name. The button and the idle time take the same way out, so
 * a guest who walks off without tapping leaves the screen as free as one who taps.
 */
function RequestSent({ onIdle, visitorName }: { onIdle: () => void; visitorName: string }) {
  const intl = useIntl();
  const { colors } = useTheme();
  // Needs no condition, unlike in `VisitCodeStep`, as this component is mounted only after the
  // request has gone through.
  useSentWork();
  return (
    <IdleWatch onIdle={onIdle}>
      <PageBodyNoData
        button={
          <ButtonsBigWrapper>
            <ButtonBigPrimary label={intl.formatMessage({ defaultMessage: 'Done' })} onTap={() => onIdle()} />
          </ButtonsBigWrapper>
        }
        headline={intl.formatMessage({ defaultMessage: 'Request sent, {visitorName}' }, { visitorName })}
        image={<MaterialIcon color={colors.primary} name="mark-email-unread" size={60} />}
        isNews
        text={intl.formatMessage({
          defaultMessage: 'We’ll send you an email once the host approves or rejects the request.',
        })}
      />
    </IdleWatch>
  );
}
