import { useIntl } from 'react-intl';
import { ListItemLoader } from '../../../components/list-items/ListItemLoader';
import { Multiselect } from '../../../components/pickers/Multiselect';
import { SectionGroup } from '../../../components/sections/SectionGroup';
import { SectionGroupSwitch } from '../../../components/sections/SectionGroupSwitch';
import { useAppSelector } from '../../../store/store';
import { useRequest } from '../../../store/useRequest';
import { fetchCompaniesGet } from '../../community/companies/requests';
import { getCompaniesByOrganizationId } from '../../community/companies/selectors';
import type { RoomFormState } from './RoomForm';

interface Props {
  form: RoomFormState;
  organizationId: string;
}

/** Which companies a private room is for. */
export function SectionAccess({ form, organizationId }: Props) {
  const intl = useIntl();
  const companies = useAppSelector((state) => getCompaniesByOrganizationId(state, organizationId));
  const { isLoading } = useRequest(fetchCompaniesGet, { organizationRef: organizationId });
  return (
    <>
      <SectionGroupSwitch
        {...form.toggle('isPrivate')}
        header={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-create-limited-access-title',
          defaultMessage: 'Access',
        })}
        iconLeftNameAndroid="lock-open"
        label={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-create-is-private',
          defaultMessage: 'Limited Access',
        })}
        textHelper={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-edit-limited-access-desc',
          defaultMessage: 'Allow only certain companies to access the room.',
        })}
      />
      {form.values.isPrivate && (
        <SectionGroup>
          {isLoading && companies.length === 0 ? (
            <ListItemLoader />
          ) : (
            <Multiselect
              isDisabled={form.isBusy}
              items={companies}
              itemsIdsSelected={form.values.companyIds}
              labelEmpty={`${intl.formatMessage({ defaultMessage: 'Companies are not selected.' })} ${intl.formatMessage(
                {
                  defaultMessage: 'The room is only visible to administrators.',
                },
              )}`}
              labelSelectNative={intl.formatMessage({ defaultMessage: 'Select' })}
              onItemSelect={({ itemsIdsSelected }) => form.change({ companyIds: itemsIdsSelected })}
            />
          )}
        </SectionGroup>
      )}
    </>
  );
}
