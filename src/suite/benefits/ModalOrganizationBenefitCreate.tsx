/*
 * Creates a benefit from the draft that `BenefitForm` submits, then closes and tells the opener
 * the new benefit's id.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { BenefitForm } from './form/BenefitForm';
import { fetchBenefitCreate } from './requests';
import type { BenefitDraft } from './types';

interface Props {
  categoryId?: string;
  onCreated: (benefitId: string) => void;
  organizationId: string;
}

/**
 * Everything but `onCreated` goes on to the form, so a prop added to `Props` reaches it too.
 */
export default function ModalOrganizationBenefitCreate({ onCreated, ...form }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const create = async (draft: BenefitDraft) => {
    // The id exists only in the answer, so closing has to wait for it; a rejection leaves the form
    // open.
    const { benefit } = await dispatch(fetchBenefitCreate({ benefit: draft }));
    await close(() => onCreated(benefit.id));
  };
  return <BenefitForm {...form} onSubmit={create} />;
}
