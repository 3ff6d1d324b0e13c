import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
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
  const save = async (_: BenefitDraft, changes: Partial<BenefitDraft>) => {
    await dispatch(fetchBenefitUpdate({ benefitId: benefit.id, changes }));
    await close();
  };
  return <BenefitForm benefit={benefit} onSubmit={save} organizationId={organizationId} />;
}
