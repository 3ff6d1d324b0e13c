/*
 * Shows the stream of an organization and lets those who may post add to it. The state of loading
 * comes from useStream and goes on to StreamBody, which draws the posts or the empty page. After a
 * new post the feed is read again and the list gets a new key, so that it starts from its top.
 */
import { useState } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { FAB } from '@/components/buttons/FAB';
import { notOnAndroid, textButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { fetchNotificationStreamActivitiesDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { getHasFeatureAccess } from '@/suite/organizations/selectors';
import { useSurveyOnOpening } from '@/suite/surveys/useSurvey';
import { StreamBody } from './StreamBody';
import { useStream } from './useStream';

/**
 * The same id is declared in bar-buttons.ts, so a change of the default text has to be made in
 * both places.
 */
const createPost = defineMessage({
  id: 'suite-page-organization-stream-main-button-activity-create',
  defaultMessage: 'Create Post',
});

export default function PageOrganizationStreamMain({ organizationId }: ScreenProps<'PageOrganizationStreamMain'>) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const feed = useStream(organizationId);
  // Decides on the button in the bar, the one on the empty page and the FAB alike.
  const canPost = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'streamPosting'));
  // Serves as the key of the list and not as a total: '0' at first, '1' after the first post
  // written here.
  const [postsWritten, setPostsWritten] = useState(0);
  useDismissal(fetchNotificationStreamActivitiesDismiss({ organizationId }));
  // The survey waits until the feed is there; a page that still loads or has failed doesn't count
  // as opened.
  useSurveyOnOpening('SURVEY_ANSWER_TRIGGER_TYPE_STREAM_PAGE_OPEN', !feed.isLoading && !feed.error);

  // Runs when the dialog reports a new post. The refresh isn't waited for, so the dialog is not
  // held up by it.
  const showNewPost = () => {
    setPostsWritten((count) => count + 1);
    void feed.refresh();
  };
  const create = () => openModal('ModalOrganizationStreamActivityCreate', { onCreated: showNewPost, organizationId });
  const label = intl.formatMessage(createPost);
  return (
    <>
      <NavBarForPages
        rightButtons={
          canPost && [
            notOnAndroid({
              ...textButton('NAVBAR_BUTTON_STREAM_MAIN_ACTIVITY_OPEN', createPost, create),
              iconIOS: 'create',
            }),
          ]
        }
      />
      <StreamBody
        buttonEmpty={canPost && { label, onTap: create }}
        feed={feed}
        listKey={String(postsWritten)}
        organizationId={organizationId}
        textEmpty={intl.formatMessage({ defaultMessage: 'Share something with your community.' })}
      />
      <FAB icon="create" label={label} onPress={create} visible={canPost} />
    </>
  );
}
