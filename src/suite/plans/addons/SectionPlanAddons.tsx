/*
 * Shows a plan's add-ons as rows that open a modal, with a button for making another one, and
 * keeps no list of its own. What a modal reports is wrapped into a function for `onChange`, so it
 * is applied to the list as it is when the modal is done and not as it was when the modal was
 * opened.
 */
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { useScreen } from '@/navigation/useScreen';
import { displayPrice } from '@/suite/payments/money';
import { getSortedPlanAddons } from '../rules';
import type { PlanAddon } from '../types';

interface Props {
  addons: readonly PlanAddon[];
  currencyCode: string;
  /** While the plan is being saved: what is changed then would be lost. */
  isDisabled: boolean;
  /** Gets what makes the new list of the one that the form holds then. */
  onChange: (update: (addons: readonly PlanAddon[]) => PlanAddon[]) => void;
}

/** What is billed together with the plan, as rows of its payment. */
export function SectionPlanAddons({ addons, currencyCode, isDisabled, onChange }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  // Takes the id first and the list later, so that `without(id)` can be handed to `onChange` as it
  // is. It makes a new array and leaves the given one alone; an id that isn't in the list changes
  // nothing.
  const without = (id: string) => (known: readonly PlanAddon[]) => known.filter((addon) => addon.id !== id);
  const create = () =>
    openModal('ModalOrganizationPlanAddonCreate', {
      currencyCode,
      onPlanAddonCreate: (created) => onChange((known) => [...known, created]),
    });
  const edit = (addon: PlanAddon) =>
    openModal('ModalOrganizationPlanAddonUpdate', {
      currencyCode,
      onPlanAddonDelete: () => onChange(without(addon.id)),
      // Replaces by id, so the changed add-on has to keep the one it had. It moves to the end:
      // changing b in a, b, c gives a, c, b. The rows don't depend on that order, as they are
      // sorted when drawn.
      onPlanAddonUpdate: (changed) => onChange((known) => [...without(addon.id)(known), changed]),
      planAddon: addon,
    });
  return (
    <>
      {getSortedPlanAddons(addons).map((addon) => (
        <ButtonFull
          isBorderBottom
          isDisabled={isDisabled}
          isPaddingLeftAndroid
          key={addon.id}
          label={addon.title}
          onTap={() => edit(addon)}
          value={displayPrice(addon.amount, currencyCode, intl.locale)}
        />
      ))}
      <ButtonsRowColumn isPaddingLeftAndroid style={styles.button}>
        <ButtonFullListItem
          isDisabled={isDisabled}
          label={intl.formatMessage({ defaultMessage: 'Create Add-on' })}
          onTap={create}
          typeAndroid="filled-tonal"
        />
      </ButtonsRowColumn>
    </>
  );
}

const styles = StyleSheet.create({ button: { paddingVertical: 8 } });
