/*
 * Opens `BenefitForm` on an existing benefit and closes the modal after saving.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Edit } from '@/utils/changes';
import { BenefitForm } from './form/BenefitForm';
import { fetchBenefitUpdate } from './requests';
import type { Benefit, BenefitDraft } from './types';

interface Props {
  benefit: Benefit;
  organizationId: string;
}

export default function ModalOrganizationBenefitEdit({ benefit, organizationId }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const save = async (_: BenefitDraft, edit: Edit<BenefitDraft>) => {
    await dispatch(fetchBenefitUpdate({ benefitId: benefit.id, edit }));
    // Stands after the awaited request, so a rejected update leaves the modal open.
    await close();
  };
  // Passing `benefit` is what tells the form to change one instead of making a new one.
  return <BenefitForm benefit={benefit} onSubmit={save} organizationId={organizationId} />;
}
