/*
 * Changes or removes one add-on of a plan: new values are laid over the old add-on, which keeps
 * its id, and the delete button is passed to the form as its child.
 */
import { SectionDelete } from '@/components/sections/SectionButton';
import { useScreen } from '@/navigation/useScreen';
import type { PlanAddon } from '../types';
import { AddonForm } from './AddonForm';

interface Props {
  currencyCode: string;
  onPlanAddonDelete: () => void;
  onPlanAddonUpdate: (addon: PlanAddon) => void;
  planAddon: PlanAddon;
}

export default function ModalOrganizationPlanAddonUpdate(props: Props) {
  const { currencyCode, onPlanAddonDelete, onPlanAddonUpdate, planAddon } = props;
  const { close } = useScreen();
  // Deleting doesn't go through the form's submit, which closes the modal otherwise, so it is done
  // here. Nothing follows the closing, hence no waiting for it.
  const remove = () => {
    onPlanAddonDelete();
    void close();
  };
  return (
    <AddonForm
      currencyCode={currencyCode}
      doneButtonId="NAVBAR_BUTTON_PLAN_ADDON_UPDATE_SAVE"
      initial={planAddon}
      onDone={(changes) => onPlanAddonUpdate({ ...planAddon, ...changes })}
    >
      <SectionDelete onTap={remove} />
    </AddonForm>
  );
}
