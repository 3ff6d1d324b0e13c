/*
 * Edits an existing guide in the shared form, saves it and closes the modal once the request has
 * gone through.
 */
import { useIntl } from 'react-intl';
import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
import { type GuideContent, GuideForm } from './GuideForm';
import { fetchGuideUpdate } from './requests';
import type { Guide } from './types';

export default function ModalOrganizationGuideUpdate({ guide }: { guide: Guide }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const save = async (content: GuideContent) => {
    // The order of the spreads matters: edited fields overwrite the old ones, and the rest of the
    // guide goes along unchanged.
    await dispatch(fetchGuideUpdate({ guide: { ...guide, ...content }, guideId: guide.id }));
    await close();
  };
  const button = { id: 'NAVBAR_BUTTON_GUIDE_UPDATE_SAVE', text: intl.formatMessage({ defaultMessage: 'Save' }) };
  return <GuideForm button={button} guide={guide} onSubmit={save} />;
}
