/*
 * Publishes what GuideForm submits as a new guide of one organization. The modal closes only after
 * the request has succeeded, and `onCreated` then gets the new guide's id; if the request throws,
 * neither happens.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { type GuideContent, GuideForm } from './GuideForm';
import { fetchGuideCreate } from './requests';

interface Props {
  onCreated: (guideId: string) => void;
  organizationId: string;
}

export default function ModalOrganizationGuideCreate({ onCreated, organizationId }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const create = async (content: GuideContent) => {
    const { guide } = await dispatch(fetchGuideCreate({ guide: { ...content, organizationRef: organizationId } }));
    await close(() => onCreated(guide.id));
  };
  return <GuideForm onSubmit={create} />;
}
