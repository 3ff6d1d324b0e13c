/*
 * Creates a guide in one organization from the shared form, then closes the modal and reports the
 * new guide's id to whoever opened it.
 */
import { useIntl } from 'react-intl';
import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
import { type GuideContent, GuideForm } from './GuideForm';
import { fetchGuideCreate } from './requests';

interface Props {
  onCreated: (guideId: string) => void;
  organizationId: string;
}

export default function ModalOrganizationGuideCreate({ onCreated, organizationId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const create = async (content: GuideContent) => {
    // If this rejects, the lines below don't run and the modal isn't closed.
    const { guide } = await dispatch(fetchGuideCreate({ guide: { ...content, organizationRef: organizationId } }));
    // `onCreated` is handed to `close` as a callback, not called here.
    await close(() => onCreated(guide.id));
  };
  const button = { id: 'NAVBAR_BUTTON_GUIDE_ADD_SAVE', text: intl.formatMessage({ defaultMessage: 'Create' }) };
  return <GuideForm button={button} onSubmit={create} />;
}
