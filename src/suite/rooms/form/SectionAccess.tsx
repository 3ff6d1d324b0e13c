/*
 * Lets administrators limit a room or desk to chosen companies: a switch, and below it, while it
 * is on, a list to select from. It holds no state of its own: the switch and the selected ids
 * belong to the caller and change through `toggle` and `onChange`. The companies are read from the
 * store, and the request beside it tells how their loading goes.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { ListItemLoader } from '@/components/list-items/ListItemLoader';
import { Multiselect } from '@/components/pickers/Multiselect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchCompaniesGet } from '@/suite/community/companies/requests';
import { getCompaniesByOrganizationId } from '@/suite/community/companies/selectors';

interface Props {
  companyIds: readonly string[];
  isDisabled: boolean;
  /**
   * Gets the whole selection after a pick, to replace `companyIds`.
   */
  onChange: (companyIds: string[]) => void;
  organizationId: string;
  /** Says who is left when no company is chosen. */
  textEmpty: string;
  textHelper: string;
  /** What a form's `toggle` gives. */
  toggle: Pick<ComponentProps<typeof SectionGroupSwitch>, 'isChecked' | 'isDisabled' | 'onChange'>;
}

/** Which companies a private room or desk is for. */
export function SectionAccess(props: Props) {
  const { companyIds, isDisabled, onChange, organizationId, textEmpty, textHelper, toggle } = props;
  const intl = useIntl();
  const companies = useAppSelector((state) => getCompaniesByOrganizationId(state, organizationId));
  // Stands outside the condition below, since a hook has to run at every render, also while the
  // switch is off.
  const request = useRequest(fetchCompaniesGet, { organizationRef: organizationId });
  // The loader shows only while nothing is held: with three companies in the store, a request
  // under way leaves the list in place. Turning the switch off hides the list, but nothing here
  // empties `companyIds`.
  return (
    <>
      <SectionGroupSwitch
        {...toggle}
        header={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-create-limited-access-title',
          defaultMessage: 'Access',
        })}
        iconLeftNameAndroid="lock-open"
        label={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-create-is-private',
          defaultMessage: 'Limited Access',
        })}
        textHelper={textHelper}
      />
      {toggle.isChecked && (
        <SectionGroup>
          {request.isLoading && companies.length === 0 ? (
            <ListItemLoader />
          ) : (
            <Multiselect
              isDisabled={isDisabled}
              items={companies}
              itemsIdsSelected={companyIds}
              labelEmpty={`${intl.formatMessage({ defaultMessage: 'Companies are not selected.' })} ${textEmpty}`}
              labelSelectNative={intl.formatMessage({ defaultMessage: 'Select' })}
              labelTitle={intl.formatMessage({ defaultMessage: 'Select Companies' })}
              onItemSelect={({ itemsIdsSelected }) => onChange(itemsIdsSelected)}
              request={request}
            />
          )}
        </SectionGroup>
      )}
    </>
  );
}
