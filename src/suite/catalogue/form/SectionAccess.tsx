/*
 * Edits three values of a form that belong together: whether the offer is limited to certain
 * locations, which ones these are, and its visibility. The switch reveals the picker, whose
 * choices are the organizations of the network found through organizationId. The visibility select
 * stands apart from the switch and is always shown.
 */
import { type TypedMessageDescriptor, useIntl } from 'react-intl';
import type { useForm } from '@/components/helpers/useForm';
import { Multiselect } from '@/components/pickers/Multiselect';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import { useAppSelector } from '@/store/store';
import { getOrganizationsInNetworkByOrganizationId } from '@/suite/organizations/selectors';
import type { VisibilityType } from '@/suite/organizations/types';
import {
  getVisibilityDescription,
  getVisibilityLabel,
  VISIBILITY_TYPES_ARRAY,
} from '@/suite/organizations/visibility-texts';

/**
 * Only the values that this section touches, so it asks less of a form than OfferFormState does.
 */
interface AccessValues {
  isPrivate: boolean;
  organizationIds: string[];
  visibilityType: VisibilityType;
}

interface Props {
  form: Pick<ReturnType<typeof useForm<AccessValues>>, 'change' | 'isBusy' | 'select' | 'toggle' | 'values'>;
  organizationId: string;
  texts: Record<'access' | 'locationsEmpty' | 'locationsHint', TypedMessageDescriptor>;
}

/** Which locations show the offer, and to whom. */
export function SectionAccess({ form, organizationId, texts }: Props) {
  const intl = useIntl();
  // Read from the store rather than passed in, so the choices follow the organizations that are
  // loaded there.
  const organizations = useAppSelector((state) => getOrganizationsInNetworkByOrganizationId(state, organizationId));
  // Turning isPrivate off hides the picker, but nothing here empties organizationIds.
  // getOfferDraft passes both on as they are, so a saved offer can have isPrivate false and still
  // carry a list of ids. Whoever reads the list has to look at isPrivate first.
  const { isPrivate, organizationIds, visibilityType } = form.values;
  // The switch and the select get their props from form helpers, while the picker is wired by
  // hand: it needs isBusy to be disabled, and its callback replaces the whole list of ids instead
  // of adding one. The helper text under the select describes the current choice, so it changes
  // with visibilityType.
  return (
    <>
      <SectionGroupSwitch
        {...form.toggle('isPrivate')}
        header={intl.formatMessage(texts.access)}
        iconLeftNameAndroid="lock-open"
        label={intl.formatMessage({ defaultMessage: 'Limited Locations' })}
        textHelper={intl.formatMessage(texts.locationsHint)}
      />
      {isPrivate && (
        <SectionGroup>
          <Multiselect
            isDisabled={form.isBusy}
            items={organizations}
            itemsIdsSelected={organizationIds}
            labelEmpty={`${intl.formatMessage({ defaultMessage: 'Locations are not selected.' })} ${intl.formatMessage(texts.locationsEmpty)}`}
            labelSelectNative={intl.formatMessage({ defaultMessage: 'Select' })}
            labelTitle={intl.formatMessage({
              id: 'suite-modal-organization-workspaces-selector-title',
              defaultMessage: 'Select Locations',
            })}
            onItemSelect={({ itemsIdsSelected }) => form.change({ organizationIds: itemsIdsSelected })}
          />
        </SectionGroup>
      )}
      <SectionGroupSelect
        {...form.select('visibilityType')}
        items={getSelectItems(VISIBILITY_TYPES_ARRAY, (visibility) => getVisibilityLabel(intl, visibility))}
        label={intl.formatMessage({ defaultMessage: 'Visibility' })}
        textHelper={getVisibilityDescription(intl, visibilityType)}
      />
    </>
  );
}
