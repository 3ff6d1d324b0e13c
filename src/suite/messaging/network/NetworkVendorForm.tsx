/*
 * Edits one switch and one code of a messenger and saves them to the network. The caller's initial
 * values feed the form, getFields maps the form's values to network fields, and the resulting edit
 * is dispatched as a network update before the modal closes. The code input is shown only while
 * the switch is on.
 */
import type { ReactNode } from 'react';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroupInputText } from '@/components/sections/SectionGroupInputText';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { HelpText } from '@/suite/integrations/HelpText';
import { fetchNetworkUpdate } from '@/suite/organizations/requests';
import type { Network } from '@/suite/organizations/types';

interface Props {
  buttonId: string;
  /**
   * The switch comes first and the code second. Return just the fields that this vendor owns.
   */
  getFields: (isEnabled: boolean, code: string) => Partial<Network>;
  /** Where the vendor says how to find the code. */
  helpUrl: string;
  initial: { code: string | null | undefined; isEnabled: boolean | undefined };
  label: string;
  labelCode: string;
  network: Network;
  textCode: string;
  textSwitch: ReactNode;
}

/** Switches a messenger on or off for the whole network. */
export function NetworkVendorForm({ initial, labelCode, network, ...props }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // A missing code becomes an empty string and an unset switch becomes off, so the inputs start
  // with definite values. A network with null and undefined starts as '' and false.
  const form = useForm({
    initial: { code: initial.code ?? '', isEnabled: initial.isEnabled === true },
    record: network,
  });
  // Both values reach getFields even when the switch is off and the code input is hidden, so
  // switching off doesn't by itself blank the code.
  const save = () =>
    form.submitAs(
      ({ code, isEnabled }) => props.getFields(isEnabled, code),
      async (_, edit) => {
        // Closing waits for the update. If the dispatch rejects, close isn't reached and the modal
        // stays open with what was typed.
        await dispatch(fetchNetworkUpdate({ edit, networkId: network.id }));
        await close();
      },
    );
  return (
    <>
      <NavBarForModals rightButtons={[saveButton(props.buttonId, save, form.canSubmit)]} />
      <ModalBodyKeyboardAwareScrollView>
        <SectionGroupSwitch {...form.toggle('isEnabled')} label={props.label} textHelper={props.textSwitch} />
        {form.values.isEnabled && (
          <SectionGroupInputText
            {...form.input('code')}
            autoCapitalize="none"
            autoCorrect={false}
            label={labelCode}
            placeholder={labelCode}
            textHelper={<HelpText text={props.textCode} url={props.helpUrl} />}
          />
        )}
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}
