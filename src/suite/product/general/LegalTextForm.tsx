/*
 * Edits one long text of a network, chosen by field. The text starts from the app config in the
 * store, and saving sends an edit of that one field to the network with the given id.
 */
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { fetchNetworkUpdate } from '@/suite/organizations/requests';
import type { Network } from '@/suite/organizations/types';

interface Props {
  field: 'privacy' | 'terms';
  network: Network;
  placeholder: string;
  saveButtonId: string;
}

const LINES = 10;

/** One of the texts that the network's members agree to. */
export function LegalTextForm({ field, network, placeholder, saveButtonId }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The network's record may come without its long texts.
  const stored = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig?.[field]);
  const form = useForm({ initial: { text: stored ?? '' } });
  // The form calls its value text whatever is edited, so the computed key renames it: with field
  // set to terms, { text: 'A' } becomes { terms: 'A' }.
  const save = () =>
    form.submitAs(
      ({ text }) => ({ [field]: text }),
      async (_, edit) => {
        // Closing comes after the awaited dispatch; if that throws, close is skipped and the modal
        // stays.
        await dispatch(fetchNetworkUpdate({ edit, networkId: network.id }));
        await close();
      },
    );
  return (
    <>
      <NavBarForModals rightButtons={[saveButton(saveButtonId, save, form.canSubmit)]} />
      <ModalBodyKeyboardAwareScrollView>
        <SectionGroupInputTextarea {...form.input('text')} numberOfLines={LINES} placeholder={placeholder} />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}
