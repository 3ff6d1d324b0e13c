/*
 * Shows the details of a visit as plain rows and lets its comment be edited. The visit comes in as
 * a prop and fills both the rows and the form's initial value; nothing is fetched here. Saving
 * starts from the navigation bar, sends the edit with the visit's id through the store and closes
 * the modal once the update has succeeded.
 */
import { useIntl } from 'react-intl';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { getDateTimeConfig } from '@/utils/time-formats';
import { fetchVisitUpdate } from './requests';
import type { Visit } from './types';
import { getVisitorName } from './visitor-name';

interface Props {
  /**
   * Handed to getDateTimeConfig, so the date row is formatted for this timezone and not simply for
   * that of the device.
   */
  timezoneId: string;
  visit: Visit;
}

/** Of a visit only the comment can be changed. */
export default function ModalOrganizationVisitEdit({ timezoneId, visit }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const { code, date, id: visitId, visitorEmail, visitorPhoneNumber } = visit;
  // A visit without a comment starts with empty text, which keeps the textarea's value a string
  // from the first render on.
  const form = useForm({ initial: { comment: visit.comment ?? '' } });
  // The form's values go unused: the callback's second argument, the edit, is what the request
  // takes. As comment is the one field of this form, a new editable field has to be added to the
  // initial values before it can be saved.
  const save = () =>
    form.submit(async (_, edit) => {
      await dispatch(fetchVisitUpdate({ edit, visitId }));
      // Comes after the awaited update, so a failed request leaves the modal open with the text
      // still in it.
      await close();
    });
  const comment = intl.formatMessage({ defaultMessage: 'Comment' });
  // Spread into the rows below before their own props, so a row could still override it.
  const row = { isSmallIOS: true };
  // The save button gets form.canSubmit anew with each render and so follows the typing. The phone
  // number has a section to itself, which disappears when the visit has none; name, email, date
  // and code are shown in any case.
  return (
    <>
      <NavBarForModals rightButtons={[saveButton('NAVBAR_BUTTON_VISIT_EDIT_SAVE', save, form.canSubmit)]} />
      <ModalBodyKeyboardAwareScrollView>
        <SectionGroup>
          <ListItemLabelValue
            {...row}
            iconLeftNameAndroid="person-outline"
            isBorderBottom
            label={intl.formatMessage({ id: 'user-name', defaultMessage: 'Name' })}
            value={getVisitorName(visit)}
          />
          <ListItemLabelValue
            {...row}
            iconLeftNameAndroid="email"
            label={intl.formatMessage({ defaultMessage: 'Email' })}
            value={visitorEmail}
          />
        </SectionGroup>
        {visitorPhoneNumber && (
          <SectionGroup>
            <ListItemLabelValue
              {...row}
              iconLeftNameAndroid="phone"
              label={intl.formatMessage({ id: 'utils-fields-phone-number', defaultMessage: 'Phone Number' })}
              value={visitorPhoneNumber}
            />
          </SectionGroup>
        )}
        <SectionGroup header={intl.formatMessage({ defaultMessage: 'Visit' })}>
          <ListItemLabelValue
            {...row}
            iconLeftNameAndroid="access-time"
            isBorderBottom
            label={intl.formatMessage({ defaultMessage: 'Date' })}
            value={intl.formatDate(date, getDateTimeConfig(timezoneId))}
          />
          <ListItemLabelValue
            {...row}
            iconLeftNameAndroid="vpn-key"
            label={intl.formatMessage({ defaultMessage: 'Code' })}
            value={code}
          />
        </SectionGroup>
        <SectionGroupInputTextarea
          {...form.input('comment')}
          isPaddingLeftAndroid
          label={comment}
          placeholder={comment}
        />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}
