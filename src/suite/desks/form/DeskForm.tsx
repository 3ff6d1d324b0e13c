/*
 * Renders the form that both creates and edits a desk, depending on whether one is passed in.
 * useForm holds the values, and the photo, seats, payment, access and visibility sections read and
 * change them through the same form object. On saving, getFields turns the values into what is
 * sent and onSubmit receives the result.
 */
import { useIntl } from 'react-intl';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { PhotoUpload } from '@/components/media/PhotoUpload';
import { usePhotoField } from '@/components/media/usePhotoField';
import { createButton, saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useAppSelector } from '@/store/store';
import { SectionVisibility } from '@/suite/organizations/SectionVisibility';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getCurrencySymbolByCurrencyCode } from '@/suite/payments/currencies';
import { SectionPriceSwitch } from '@/suite/payments/SectionPriceSwitch';
import { SectionAccess } from '@/suite/rooms/form/SectionAccess';
import type { Edit } from '@/utils/changes';
import type { Desk } from '../types';
import { SectionSeats } from './SectionSeats';
import { type DeskValues, getDeskRules, getDeskValues } from './values';

/**
 * Fields is open so that creating and editing can send different shapes. getFields and onSubmit
 * must agree on it.
 */
interface Props<Fields extends object> {
  /** Without it a new one is made. */
  desk?: Desk;
  /** The desk as it is sent. */
  getFields: (values: DeskValues) => Fields;
  onSubmit: (fields: Fields, edit: Edit<Fields>) => Promise<void>;
  organization: Organization;
}

/**
 * Derived from the hook, so the sections follow when the form's type changes. SectionSeats imports
 * it as a type only, which leaves no import cycle at run time although this module imports
 * SectionSeats.
 */
export type DeskFormState = ReturnType<typeof useForm<DeskValues>>;

/** Everything that administrators decide about a desk. */
export function DeskForm<Fields extends object>({ desk, getFields, onSubmit, organization }: Props<Fields>) {
  const intl = useIntl();
  // For a new desk there is no record, and getDeskValues has only the organization to start from.
  // The rules depend on the organization in both cases.
  const form = useForm<DeskValues>({
    initial: getDeskValues(organization, desk),
    record: desk,
    rules: getDeskRules(organization),
  });
  // The photo has a state of its own and reaches the form's values only through onChange.
  const photo = usePhotoField({
    initialUrl: desk?.imageUrl,
    // Key and address change in one step. Otherwise the values would hold a new photo's key beside
    // the address of the old one.
    onChange: (imageKey) => form.change({ imageKey, imageUrl: null }),
    owner: { of: 'desk' },
    waitFor: form.waitFor,
  });
  // The form holds DeskValues while onSubmit takes Fields, so both functions are handed over and
  // getFields does the conversion in between.
  const save = () => form.submitAs(getFields, onSubmit);
  const description = intl.formatMessage({ defaultMessage: 'Description' });
  // Used three times for the title: as label, as placeholder and inside the error, where "Type a
  // {label}." becomes "Type a Name."
  const name = intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' });
  // Both save buttons hang on form.canSubmit, and isBusy locks the photo and the access section.
  // SectionSeats gets the desk's stored seats next to the edited ones, since the form's values
  // alone don't tell which seats existed before.
  return (
    <>
      <NavBarForModals
        rightButtons={[
          desk
            ? saveButton('NAVBAR_BUTTON_DESK_EDIT_SAVE', save, form.canSubmit)
            : createButton('NAVBAR_BUTTON_DESK_CREATE_SAVE', save, form.canSubmit),
        ]}
      />
      <ModalBodyKeyboardAwareScrollView>
        <PhotoUpload id={desk?.id} isDisabled={form.isBusy} kind="desk" photo={photo} />
        <SectionGroup>
          <ListItemInputText
            {...form.input('title')}
            autoCapitalize="sentences"
            isRequired
            label={name}
            placeholder={name}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: name })}
          />
        </SectionGroup>
        <SectionGroupInputTextarea {...form.input('description')} label={description} placeholder={description} />
        <SectionSeats form={form} stored={desk?.seats} />
        <SectionPayment form={form} organization={organization} />
        <SectionAccess
          companyIds={form.values.companyIds}
          isDisabled={form.isBusy}
          onChange={(companyIds) => form.change({ companyIds })}
          organizationId={organization.id}
          textEmpty={intl.formatMessage({ defaultMessage: 'The desk is only visible to administrators.' })}
          textHelper={intl.formatMessage({
            id: 'suite-page-organization-desk-create-access-limited-access-desc',
            defaultMessage: 'Allow only certain companies to access the desk.',
          })}
          toggle={form.toggle('isPrivate')}
        />
        <SectionVisibility {...form.select('visibilityType')} />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}

/**
 * The form carries the desk's own prices and switches, the organization what is possible at the
 * location: whether credits exist, and in which currency money is counted.
 */
interface SectionPaymentProps {
  form: DeskFormState;
  organization: Organization;
}

/** What a seat costs for a day. */
function SectionPayment({ form, organization: { creditsEnabled, currencyCode, id } }: SectionPaymentProps) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, id));
  // creditsEnabled belongs to the organization and decides whether the credits switch is there at
  // all; isCreditsEnabled is the desk's own choice. Hiding the switch doesn't change the form's
  // values. Money can be switched on at any location. The unit goes into each label, so with the
  // symbol € it reads "Price, €/seat".
  return (
    <>
      {creditsEnabled && (
        <SectionPriceSwitch
          header={intl.formatMessage({ defaultMessage: 'Payment' })}
          iconLeftNameAndroid="grade"
          input={form.input('creditsPrice')}
          label={intl.formatMessage({ defaultMessage: 'Credits' })}
          labelPrice={intl.formatMessage(
            {
              id: 'suite-page-organization-desk-create-price-credits',
              defaultMessage: 'Price, {pointEmoji}/seat',
            },
            { pointEmoji: creditsEmoji },
          )}
          textError={intl.formatMessage({
            id: 'suite-page-organization-desk-create-error-price-credits',
            defaultMessage: 'Type a valid amount of credits.',
          })}
          toggle={form.toggle('isCreditsEnabled')}
        />
      )}
      <SectionPriceSwitch
        currencyCode={currencyCode}
        iconLeftNameAndroid="payment"
        input={form.input('moneyPrice')}
        label={intl.formatMessage({ defaultMessage: 'Money' })}
        labelPrice={intl.formatMessage(
          {
            id: 'suite-page-organization-desk-create-price-money',
            defaultMessage: 'Price, {currencySymbol}/seat',
          },
          { currencySymbol: getCurrencySymbolByCurrencyCode({ currencyCode, intl }) },
        )}
        textError={intl.formatMessage({
          id: 'suite-page-organization-desk-create-error-price-money',
          defaultMessage: 'Type a valid amount.',
        })}
        toggle={form.toggle('isMoneyEnabled')}
      />
    </>
  );
}
