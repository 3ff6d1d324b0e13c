/*
 * Lists the options of a product as rows and opens modals to create, change or delete them. It
 * holds no list itself: each modal hands its result to a callback, which builds a whole new list
 * and passes it to `onChange`, and the parent's next render shows it.
 */
import { useIntl } from 'react-intl';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { ListItemButton3Lines } from '@/components/list-items/ListItemButton3Lines';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { isFilled } from '@/utils/checks';
import { displayServiceOptionPriceFullLabel, getSortedServiceOptions } from '../prices';
import type { ServiceOption } from '../types';

interface Props {
  currencyCode: string;
  isDisabled: boolean;
  onChange: (options: ServiceOption[]) => void;
  options: readonly ServiceOption[];
  organization: Organization;
}

/** The options of a product that is being written; they are saved with it. */
export function SectionOptions({ currencyCode, isDisabled, onChange, options, organization }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const modal = { creditsEmoji, currencyCode };
  // A sorted copy, so the `options` passed in stay untouched. The lists given to `onChange` are
  // built from it.
  const sorted = getSortedServiceOptions(options);
  // Matches by id, as titles and prices may be the same in two options.
  const getOthers = ({ id }: ServiceOption) => sorted.filter((other) => other.id !== id);
  const edit = (option: ServiceOption) =>
    openModal('ModalOrganizationServiceOptionUpdate', {
      ...modal,
      onDelete: () => onChange(getOthers(option)),
      // The changed option keeps its id, so taking out the old one and adding this one replaces
      // it. It goes to the end of the list, but the next render sorts again: with options at 3 and
      // 5 credits, changing the 3 to 8 moves that row below the other.
      onSubmit: (changed) => onChange([...getOthers(option), changed]),
      option,
    });
  return (
    <SectionGroup
      header={intl.formatMessage({
        id: 'suite-page-organization-service-details-options',
        defaultMessage: 'Options',
      })}
    >
      {sorted.map((option) => {
        // The props that both kinds of row share. The value shows the prices as typed, before
        // discounts, and leaves credits out where the organization has them off.
        const row = {
          isBorderBottom: true,
          isDisabled,
          onTap: () => edit(option),
          value: displayServiceOptionPriceFullLabel({ creditsEmoji, intl, organization }, option, currencyCode),
        };
        // A row with two lines of text is used only when there is a description to fill the
        // second.
        return isFilled(option.description) ? (
          <ListItemButton3Lines {...row} key={option.id} line1Text={option.title} line2Text={option.description} />
        ) : (
          <ButtonFull {...row} key={option.id} label={option.title} />
        );
      })}
      <ButtonsRowColumn>
        <ButtonFullListItem
          isDisabled={isDisabled}
          label={intl.formatMessage({
            id: 'suite-page-organization-service-edit-option-create-button',
            defaultMessage: 'Create Option',
          })}
          onTap={() =>
            openModal('ModalOrganizationServiceOptionCreate', {
              ...modal,
              onSubmit: (option) => onChange([...sorted, option]),
            })
          }
          typeAndroid="filled-tonal"
        />
      </ButtonsRowColumn>
    </SectionGroup>
  );
}
