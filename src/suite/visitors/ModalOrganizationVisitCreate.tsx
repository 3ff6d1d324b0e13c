/*
 * Registers a visit at one organization: a form collects the visitor, a date and, for
 * administrators, a comment, and the result goes to the server through the store. The object from
 * useForm is the state they share: the fields write into it, and register reads them back when the
 * button is tapped. After a successful request it shows an alert, then closes the modal and hands
 * over the id of the new visit.
 */
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { alertSuccess } from '@/components/feedback/alerts';
import { useForm } from '@/components/helpers/useForm';
import { useTimeOfSending } from '@/components/helpers/useTimeOfSending';
import { ListItemDateTimePicker } from '@/components/list-items/ListItemDateTimePicker';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useOpenedEvent } from '@/store/useUsageEvents';
import { getIsAdmin } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useNow } from '@/utils/useNow';
import { fetchVisitCreate } from './requests';
import { getVisitor, VisitorFields, visitorInitial, visitorRules } from './VisitorFields';

interface Props {
  onCreated: (visitId: string) => void;
  organization: Organization;
}

export default function ModalOrganizationVisitCreate({ onCreated, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const { id: organizationId, networkRef: networkId, timezoneId } = organization;
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  useOpenedEvent('AMPLITUDE_EVENT_VISIT_CREATE_OPENED', { networkId, organizationId });
  const now = useNow();
  const sendInTime = useTimeOfSending();
  // The date stays undefined until somebody picks one, so an untouched date can be told from a
  // chosen one. Until then the picker shows now, and register falls back on the time that
  // sendInTime passes in.
  const form = useForm({
    initial: { ...visitorInitial, comment: '', date: undefined as number | undefined },
    rules: visitorRules,
  });
  const register = () =>
    form.submit(async ({ comment, date, ...visitor }) => {
      // Comment and date are taken out first, so that getVisitor gets just the visitor's own
      // fields. Without the administrators' textarea the comment keeps its initial value and is
      // still sent.
      const draft = { ...getVisitor(visitor), comment, organizationRef: organizationId };
      // A picked date wins over the time passed in; with ?? even a timestamp of 0 counts as
      // picked. The request carries UTC text, so 0 would become 1970-01-01T00:00:00.000Z; the
      // organization's timezone matters to the picker alone.
      const { visit } = await sendInTime((time) =>
        dispatch(fetchVisitCreate({ visit: { ...draft, date: new Date(date ?? time).toISOString() } })),
      );
      alertSuccess({ text: intl.formatMessage({ defaultMessage: 'Visit registered.' }) });
      // Reached only after the request has succeeded: a rejection above skips both the alert and
      // the closing, so what was typed stays on screen.
      await close(() => onCreated(visit.id));
    });
  const comment = intl.formatMessage({ defaultMessage: 'Comment' });
  // During a submit the button counts as loading, not as disabled, whatever canSubmit says then.
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <VisitorFields
          form={form}
          textEmail={intl.formatMessage({
            defaultMessage: "Double check the email. We'll use it to send visit details required to check in.",
          })}
        />
        <SectionGroup header={intl.formatMessage({ defaultMessage: 'Visit' })}>
          <ListItemDateTimePicker
            date={form.values.date ?? now}
            iconLeftNameAndroid="access-time"
            isDisabled={form.isBusy}
            label={intl.formatMessage({ defaultMessage: 'Date' })}
            onChange={(date) => form.change({ date })}
            timezoneId={timezoneId}
          />
        </SectionGroup>
        {isAdmin && (
          <SectionGroupInputTextarea
            {...form.input('comment')}
            isPaddingLeftAndroid
            label={comment}
            placeholder={comment}
          />
        )}
      </ModalBodyKeyboardAwareScrollView>
      <ButtonsFooterWrapper>
        <ButtonBigPrimary
          isDisabled={!form.canSubmit && !form.isBusy}
          isLoading={form.isBusy}
          label={intl.formatMessage({ defaultMessage: 'Register' })}
          onTap={register}
        />
      </ButtonsFooterWrapper>
    </ModalBodyColumn>
  );
}
