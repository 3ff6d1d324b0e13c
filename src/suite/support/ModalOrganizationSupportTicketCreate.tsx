/*
 * Shows a form with a type and a description, and sends both as a new ticket of the given
 * location. The values and their rules live in the form object, to which the select and the text
 * area are bound by field name, and the footer's button runs submit. A request that succeeds is
 * followed by the thanks and then by closing; one that fails throws before either of them.
 */
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { FooterSubmit } from '@/components/buttons/FooterSubmit';
import { alertSuccess } from '@/components/feedback/alerts';
import { useForm } from '@/components/helpers/useForm';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { isFilled } from '@/utils/checks';
import { fetchTicketCreate } from './requests';
import { getTicketTypeTranslated, ticketTypes } from './texts';
import type { TicketType } from './types';

export default function ModalOrganizationSupportTicketCreate({ organizationId }: { organizationId: string }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // Typed with the one method that submit needs. It is null until the text area is mounted, hence
  // the optional call.
  const descriptionInput = useRef<{ focus: () => void }>(null);
  // An undefined type is also the value of the "Not Selected" entry, so going back to that entry
  // breaks the rule for type again. The cast keeps the field open for real types, as undefined
  // alone would be inferred otherwise.
  const form = useForm({
    initial: { description: '', type: undefined as TicketType | undefined },
    isFocusKept: true,
    rules: { description: isFilled, type: (type) => type !== undefined },
  });
  const submit = () => {
    // With no type either, the keyboard would only hide what is missing.
    if (form.values.type && !isFilled(form.values.description)) descriptionInput.current?.focus();
    // Called whether or not the focus was moved, so the form's rules are applied in either case.
    return form.submit(async ({ description, type }) => {
      // The rule for type refuses undefined, but the value's type still includes it: this check
      // narrows it for the request.
      if (!type) return;
      await dispatch(fetchTicketCreate({ ticket: { description, organizationRef: organizationId, type } }));
      alertSuccess({ text: intl.formatMessage({ defaultMessage: 'Thank you for your submission!' }) });
      await close();
    });
  };
  // Serves as the select's label and inside its error text, so both name the field alike.
  const type = intl.formatMessage({ defaultMessage: 'Type' });
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <SectionGroup>
          <ListItemSelect
            {...form.select('type')}
            isValidAndroid={form.isValid('type')}
            items={[
              { key: 'none', label: intl.formatMessage({ defaultMessage: 'Not Selected' }), value: undefined },
              ...getSelectItems(ticketTypes, (value) => getTicketTypeTranslated(intl, value)),
            ]}
            label={type}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Select a {value}.' }, { value: type })}
          />
        </SectionGroup>
        <SectionGroupInputTextarea
          {...form.input('description')}
          isRequired
          numberOfLines={10}
          ref={descriptionInput}
          placeholder={intl.formatMessage({ defaultMessage: 'How can we help?' })}
          textErrorAndroid={intl.formatMessage({ defaultMessage: 'Please describe how can we help.' })}
        />
      </ModalBodyKeyboardAwareScrollView>
      <FooterSubmit form={form} label={intl.formatMessage({ defaultMessage: 'Submit' })} onTap={submit} />
    </ModalBodyColumn>
  );
}
