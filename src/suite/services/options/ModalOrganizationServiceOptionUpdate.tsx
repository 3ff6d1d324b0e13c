/*
 * Opens the option form on an existing option and adds a button that deletes it.
 */
import { SectionDelete } from '@/components/sections/SectionButton';
import { useScreen } from '@/navigation/useScreen';
import type { ServiceOption } from '../types';
import { type OptionModalProps, ServiceOptionForm } from './ServiceOptionForm';

interface Props extends OptionModalProps {
  onDelete: () => void;
  option: ServiceOption;
}

export default function ModalOrganizationServiceOptionUpdate({ onDelete, ...form }: Props) {
  const { close } = useScreen();
  // The parent's list changes first, then the modal closes; nothing waits for the closing.
  const remove = () => {
    onDelete();
    void close();
  };
  return (
    <ServiceOptionForm {...form} buttonId="NAVBAR_BUTTON_SERVICE_OPTION_UPDATE_SAVE">
      <SectionDelete onTap={remove} />
    </ServiceOptionForm>
  );
}
