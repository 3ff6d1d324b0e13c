/*
 * Lets an administrator change a company's name and billing in one form. The stored company and
 * its location are turned into form values, and on saving the values are turned back into company
 * fields, from which the form derives the edit that is sent. The two conversions have to mirror
 * each other, or an untouched field could look changed.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { isFilled } from '@/utils/checks';
import { BillingFields, getBillingFields, getBillingValues } from '../BillingFields';
import { CompanyNameField } from './CompanyNameField';
import { fetchCompanyUpdate } from './requests';
import type { Company } from './types';

interface Props {
  company: Company;
  organization: Organization;
}

/** What administrators set: the company's name, and how it is billed where the location bills its members. */
export default function ModalOrganizationCommunityCompanySettings({ company, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const initial = { ...getBillingValues(company, organization), title: company.title };
  const form = useForm({ initial, record: company, rules: { title: isFilled } });
  // The title goes through as it is, and whatever else the form holds is left to getBillingFields.
  // A new value in initial that isn't about billing has to be picked out here like the title.
  const getFields = ({ title, ...billing }: typeof initial) => ({
    ...getBillingFields(company, organization, billing),
    title,
  });
  const save = () =>
    form.submitAs(getFields, async (_, edit) => {
      // Just the edit is sent; the full values in the first argument are ignored. A failed request
      // throws before the modal is closed.
      await dispatch(fetchCompanyUpdate({ edit, companyId: company.id }));
      await close();
    });
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_COMMUNITY_COMPANY_SETTINGS_SAVE', save, form.canSubmit)]}
      />
      <ModalBodyScrollView>
        <CompanyNameField {...form.input('title')} />
        <BillingFields
          form={form}
          organization={organization}
          textHelper={intl.formatMessage({
            id: 'suite-page-organization-community-company-settings-billing-address-desc',
            defaultMessage: 'Indicate company name, address, and any other legal information to appear on bills.',
          })}
        />
      </ModalBodyScrollView>
    </>
  );
}
