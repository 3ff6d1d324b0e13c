/*
 * Starts the add-on form with no name and an amount of 10, and adds a new id to the result, so
 * that the plan's list can tell add-ons apart before the plan is saved.
 */
import { v1 as createId } from 'uuid';
import type { PlanAddon } from '../types';
import { AddonForm } from './AddonForm';

interface Props {
  currencyCode: string;
  onPlanAddonCreate: (addon: PlanAddon) => void;
}

const AMOUNT_TO_START_WITH = 10;

export default function ModalOrganizationPlanAddonCreate({ currencyCode, onPlanAddonCreate }: Props) {
  return (
    <AddonForm
      currencyCode={currencyCode}
      doneButtonId="NAVBAR_BUTTON_PLAN_ADDON_CREATE_SAVE"
      initial={{ amount: AMOUNT_TO_START_WITH, title: '' }}
      isNew
      onDone={(addon) => onPlanAddonCreate({ ...addon, id: createId() })}
    />
  );
}
