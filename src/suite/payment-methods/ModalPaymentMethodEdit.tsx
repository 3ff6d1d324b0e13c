/*
 * Edits the permissions of one payment method in a modal with a select row for each feature. The
 * form starts from the permissions that the method has, and the save button in the bar submits
 * them in one update. Once the update has resolved, the modal closes and the opener receives the
 * saved method.
 */
import { defineMessages, useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { getPaymentMethodPermissionLabel, PAYMENT_METHOD_PERMISSION_ARRAY } from '@/suite/payments/payment-methods';
import type { PaymentMethod, PaymentMethodPermission } from '@/suite/payments/types';
import { fetchPaymentMethodUpdate } from './requests';

/** What a company pays for, in the order of the rows. */
const features = ['room', 'desk', 'event', 'service', 'credits'] as const;

/**
 * Derived from `features`, so a feature added there doesn't compile until it has a label below.
 */
type Permissions = Record<(typeof features)[number], PaymentMethodPermission>;

const labels = defineMessages<keyof Permissions>({
  room: { defaultMessage: 'Room Booking' },
  desk: { defaultMessage: 'Desk Booking' },
  event: { defaultMessage: 'Events' },
  service: { defaultMessage: 'Shop' },
  credits: { defaultMessage: 'Credits' },
});

interface Props {
  companyId: string;
  /**
   * Receives the `saved` method from the update, not the `paymentMethod` that was passed in.
   */
  onSaved: (paymentMethod: PaymentMethod) => void;
  paymentMethod: PaymentMethod;
}

/** Says who in a company may pay with one of its cards, and for what. */
export default function ModalPaymentMethodEdit({ companyId, onSaved, paymentMethod }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // Without permissions the method counts as having an empty set, so the lookups below find
  // undefined instead of failing.
  const { permissions = {} } = paymentMethod;
  // A feature without a permission starts as 'none': if only `room` is set, the other four rows
  // begin at 'none'.
  const form = useForm<Permissions>({
    initial: {
      credits: permissions.credits ?? 'none',
      desk: permissions.desk ?? 'none',
      event: permissions.event ?? 'none',
      room: permissions.room ?? 'none',
      service: permissions.service ?? 'none',
    },
    record: paymentMethod,
  });
  // The form holds the five values flat, while the record keeps them under `permissions`, so they
  // are wrapped before they are sent.
  const save = () =>
    form.submitAs(
      (values) => ({ permissions: { ...values } }),
      async (_, edit) => {
        // If the update rejects, the lines after it don't run: the modal isn't closed from here
        // and `onSaved` isn't called.
        const { saved } = await dispatch(
          fetchPaymentMethodUpdate({ companyId, edit, paymentMethodId: paymentMethod.id }),
        );
        await close(() => onSaved(saved));
      },
    );
  // One list serves all rows, so each feature offers the same choices in the same order.
  const items = PAYMENT_METHOD_PERMISSION_ARRAY.map((value) => ({
    key: value,
    label: getPaymentMethodPermissionLabel(intl, value),
    value,
  }));
  return (
    <>
      <NavBarForModals rightButtons={[saveButton('NAVBAR_BUTTON_PAYMENT_METHOD_EDIT_SAVE', save, form.canSubmit)]} />
      <ModalBodyScrollView>
        <SectionGroup
          footer={intl.formatMessage({ defaultMessage: 'Choose who can use the selected payment method.' })}
          header={intl.formatMessage({ defaultMessage: 'Permissions' })}
        >
          {features.map((feature, index) => (
            <ListItemSelect
              {...form.select(feature)}
              isBorderBottom={index < features.length - 1}
              items={items}
              key={feature}
              label={intl.formatMessage(labels[feature])}
            />
          ))}
        </SectionGroup>
      </ModalBodyScrollView>
    </>
  );
}
