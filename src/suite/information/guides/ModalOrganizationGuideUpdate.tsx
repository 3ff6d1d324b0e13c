import { useScreen } from '../../../navigation/useScreen';
import { useAppDispatch } from '../../../store/store';
import { type GuideContent, GuideForm } from './GuideForm';
import { fetchGuideUpdate } from './requests';
import type { Guide } from './types';

export default function ModalOrganizationGuideUpdate({ guide }: { guide: Guide }) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const save = async (content: GuideContent) => {
    await dispatch(fetchGuideUpdate({ guide: { ...guide, ...content }, guideId: guide.id }));
    await close();
  };
  return <GuideForm guide={guide} onSubmit={save} />;
}
