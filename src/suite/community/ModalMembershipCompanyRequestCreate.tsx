/*
 * Takes a name and an address for somebody who is to join a company and sends them as a membership
 * request. The component has two faces: the form, and after a successful sending a note that
 * administrators will decide. One flag, isSent, switches between them and never goes back, so
 * another request needs the modal to be opened again.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { FooterSubmit } from '@/components/buttons/FooterSubmit';
import { useForm } from '@/components/helpers/useForm';
import { IllustrationStatusSuccessSvg } from '@/components/illustrations/IllustrationStatusSuccessSvg';
import { useSentWork } from '@/components/nav-bars/ScreenFrame';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { InviteeFields, inviteeInitial, inviteeRules } from './InviteeFields';
import { fetchMembershipRequestCreate } from './requests';

interface Props {
  companyId: string;
  organizationId: string;
}

/** With it people ask the location's administrators to let somebody into their company. */
export default function ModalMembershipCompanyRequestCreate({ companyId, organizationId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const [isSent, setIsSent] = useState(false);
  // Called in every render with the current flag, and before the early return below, as hooks must
  // be.
  useSentWork(isSent);
  const form = useForm({ initial: inviteeInitial, rules: inviteeRules });
  // The checked form values go out whole as the user, while the company and the location come from
  // the props. The surname has no rule in inviteeRules, so it may be sent empty.
  const send = () =>
    form.submit(async (user) => {
      const membershipRequest = { companyRef: companyId, organizationRef: organizationId };
      await dispatch(fetchMembershipRequestCreate({ membershipRequest, user }));
      // Reached only when the dispatch hasn't thrown; after a failure the form stays with what was
      // typed, ready for another attempt.
      setIsSent(true);
    });
  // Replaces the form altogether, so its button can't send the same request twice.
  if (isSent) {
    return (
      <PageBodyNoData
        button={
          <ButtonsBigWrapper>
            <ButtonBigPrimary label={intl.formatMessage({ defaultMessage: 'Done' })} onTap={() => close()} />
          </ButtonsBigWrapper>
        }
        image={<IllustrationStatusSuccessSvg />}
        isNews
        text={intl.formatMessage({
          defaultMessage: 'Administrators will review your request. Once approved, the member will get a notification.',
        })}
        title={intl.formatMessage({ defaultMessage: 'Good job!' })}
      />
    );
  }
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <InviteeFields form={form} returnKeyType="done" />
      </ModalBodyKeyboardAwareScrollView>
      <FooterSubmit form={form} label={intl.formatMessage({ defaultMessage: 'Request Invitation' })} onTap={send} />
    </ModalBodyColumn>
  );
}
