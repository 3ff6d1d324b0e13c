/*
 * Opens the post editor filled with an existing post and saves from the navigation bar. The save
 * button follows `editor.canSubmit`, and `editor.submit` leads to the function below.
 */
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { PostEditor } from './editor/PostEditor';
import { usePostEditor } from './editor/usePostEditor';
import { fetchActivityUpdate } from './requests';
import type { Activity } from './types';

export default function ModalOrganizationStreamActivityEdit({ activity }: { activity: Activity }) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // Of the two arguments only `edit` is sent, not the content. The modal closes after the update
  // is through, so a rejected request leaves it open.
  const editor = usePostEditor(activity, async (_, edit) => {
    await dispatch(fetchActivityUpdate({ activityId: activity.id, edit }));
    await close();
  });
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_STREAM_ACTIVITY_EDIT_SAVE', editor.submit, editor.canSubmit)]}
      />
      <PostEditor editor={editor} />
    </>
  );
}
