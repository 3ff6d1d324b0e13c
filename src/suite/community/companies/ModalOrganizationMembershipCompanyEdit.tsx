/*
 * Lets a company's managers edit its billing address, the extra email for bills and what members
 * may buy on the company's bill. The company's optional fields become complete form values, and
 * the form hands back an edit that is sent as it is. Two things limit what can be changed: the
 * location's permission for billing details, and for each spending option a field of the company
 * itself. The spending options appear only where the location has billing enabled.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemSwitch } from '@/components/list-items/ListItemSwitch';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputEmail, SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { hasOrganizationBillingEnabled } from '@/suite/organizations/rules';
import type { Organization } from '@/suite/organizations/types';
import { isEmailEmptyOrValid } from '@/utils/checks';
import { fetchCompanyUpdate } from './requests';
import { spendingOptions } from './spending-options';
import type { Company } from './types';

interface Props {
  company: Company;
  organization: Organization;
}

/**
 * Gives each input a defined value: a company without an email starts with an empty text, one
 * without billMembersEvent with false. The keys are the company's own field names, which is why
 * the edit needs no conversion before it is sent, unlike in the settings for administrators.
 */
const getValues = (company: Company) => ({
  billingAddress: company.billingAddress ?? '',
  billMembersCredits: company.billMembersCredits ?? false,
  billMembersDeskBooking: company.billMembersDeskBooking ?? false,
  billMembersEvent: company.billMembersEvent ?? false,
  billMembersRoomBooking: company.billMembersRoomBooking ?? false,
  billMembersService: company.billMembersService ?? false,
  email: company.email ?? '',
});

/** What a company's managers set: who gets its bills, and who may fill them. */
export default function ModalOrganizationMembershipCompanyEdit({ company, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The email may stay empty but not be malformed. The address and the switches have no rule, so
  // they never make the form invalid.
  const form = useForm({ initial: getValues(company), record: company, rules: { email: isEmailEmptyOrValid } });
  const save = () =>
    form.submit(async (_, edit) => {
      // Sends the edit and not the complete values, so the defaults filled in above aren't passed
      // along as the company's data. The modal closes only after the request has succeeded.
      await dispatch(fetchCompanyUpdate({ edit, companyId: company.id }));
      await close();
    });
  const details = intl.formatMessage({ defaultMessage: 'Billing Details' });
  // Just this one value opens the address to managers. With any other, or none, the address is
  // still shown but disabled, and its helper text is dropped. The email and the switches don't
  // depend on it.
  const mayEditDetails =
    organization.companyBusinessInformationPermission ===
    'ORGANIZATION_TEAM_BUSINESS_INFORMATION_PERMISSION_ADMIN_MANAGER';
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_MEMBERSHIP_COMPANY_EDIT_SAVE', save, form.canSubmit)]}
      />
      <ModalBodyScrollView>
        <SectionGroupInputTextarea
          {...form.input('billingAddress')}
          header={intl.formatMessage({ defaultMessage: 'Billing' })}
          isDisabled={!mayEditDetails || form.isBusy}
          label={details}
          placeholder={details}
          textHelper={
            mayEditDetails &&
            intl.formatMessage({
              id: 'suite-page-organization-membership-company-settings-billing-address-desc',
              defaultMessage: 'Indicate company name, address, and any other legal information to appear on bills.',
            })
          }
        />
        <SectionGroupInputEmail
          {...form.input('email')}
          footer={intl.formatMessage({
            defaultMessage: 'Additional email to send bills and receipts in addition to company managers.',
          })}
          iconLeftNameAndroid="email"
        />
        {hasOrganizationBillingEnabled(organization) && (
          <SectionGroup
            footer={intl.formatMessage({
              defaultMessage:
                'Select what company members can purchase with a Company Bill. Does not apply to company managers.',
            })}
            header={intl.formatMessage({ defaultMessage: 'Spending Options' })}
          >
            {spendingOptions.map(({ isAllowed, key, label }, index) => {
              // Here isAllowed is the name of a company field, not a boolean. The switch is on
              // only if both the form's value and that field are true. With a value of true and a
              // field of false it is drawn off and disabled, while the form keeps its true,
              // because only the display is overruled.
              const toggle = form.toggle(key);
              return (
                <ListItemSwitch
                  {...toggle}
                  isBorderBottom={index < spendingOptions.length - 1}
                  isChecked={toggle.isChecked && company[isAllowed] === true}
                  isDisabled={toggle.isDisabled || !company[isAllowed]}
                  key={key}
                  label={intl.formatMessage(label)}
                />
              );
            })}
          </SectionGroup>
        )}
      </ModalBodyScrollView>
    </>
  );
}
