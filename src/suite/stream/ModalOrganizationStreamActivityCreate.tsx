/*
 * Lets a person write a new post and closes once it is created. `usePostEditor` holds the content
 * and calls the function given to it on submit, and the footer button and the editor body share
 * that one editor.
 */
import { useIntl } from 'react-intl';
import { FooterSubmit } from '@/components/buttons/FooterSubmit';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { useTrackEvent } from '@/store/useUsageEvents';
import { PostEditor } from './editor/PostEditor';
import { usePostEditor } from './editor/usePostEditor';
import { fetchActivityCreate } from './requests';

interface Props {
  /** The post is in the store by then. */
  onCreated: () => void;
  organizationId: string;
}

export default function ModalOrganizationStreamActivityCreate({ onCreated, organizationId }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const track = useTrackEvent();
  const { close } = useScreen();
  const editor = usePostEditor({}, async (content) => {
    // The editor knows nothing of organizations, so the reference is added here. If the request
    // rejects, neither the tracking nor the closing below is reached, and the modal stays open
    // with its text.
    await dispatch(fetchActivityCreate({ activity: { ...content, organizationRef: organizationId } }));
    track('AMPLITUDE_EVENT_STREAM_ACTIVITY_ADD_TAP', { organizationId });
    // `onCreated` is handed to `close` rather than called here, after the request has been
    // awaited.
    await close(onCreated);
  });
  return (
    <PostEditor
      autoFocus
      button={
        <FooterSubmit
          form={editor}
          label={intl.formatMessage({
            id: 'suite-modal-organization-stream-activity-create-button-create',
            defaultMessage: 'Post',
          })}
          onTap={editor.submit}
        />
      }
      editor={editor}
    />
  );
}
