/*
 * Saves the changes to an existing guide and then closes the modal. Only the edit is passed on, so
 * the full content goes unused; if the request throws, the modal isn't closed.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Edit } from '@/utils/changes';
import { type GuideContent, GuideForm } from './GuideForm';
import { fetchGuideUpdate } from './requests';
import type { Guide } from './types';

export default function ModalOrganizationGuideUpdate({ guide }: { guide: Guide }) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const save = async (_: GuideContent, edit: Edit<GuideContent>) => {
    await dispatch(fetchGuideUpdate({ edit, guideId: guide.id }));
    await close();
  };
  return <GuideForm guide={guide} onSubmit={save} />;
}
