/*
 * Edits a guide's title, Markdown description and media in one form, for a new guide as well as an
 * existing one. Whether `guide` is given decides the starting values, the bar button and the
 * title's autofocus; what saving means is left to `onSubmit`. useGuideUploads works on the same
 * form: it adds links to the description and entries to `media`, and has the form wait for uploads
 * that are still running. `media` has no input of its own, so it changes only through uploads.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { InputAccessoryViewMarkdown } from '@/components/inputs/InputAccessoryViewMarkdown';
import { TextareaWithKeyboardAccessory } from '@/components/inputs/TextareaWithKeyboardAccessory';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { createButton, saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { Edit } from '@/utils/changes';
import { isFilled } from '@/utils/checks';
import type { Guide } from './types';
import { useGuideUploads } from './useGuideUploads';

/**
 * What a person can edit. The id and the organization are left out, because the modals around the
 * form supply them.
 */
export type GuideContent = Pick<Guide, 'description' | 'media' | 'title'>;

interface Props {
  /** Without it a new one is made. */
  guide?: Guide;
  /** Gets all of it, and the edit of it. */
  onSubmit: (content: GuideContent, edit: Edit<GuideContent>) => Promise<void>;
}

/**
 * React Native ties an input to its accessory view by this id, so the textarea and the Markdown
 * bar have to share it.
 */
const DESCRIPTION_ID = 'guideDescriptionID';

export function GuideForm({ guide, onSubmit }: Props) {
  const intl = useIntl();
  // Media are cut down to key and url, the same two fields that an update sends: { key: 'a', url:
  // 'u', width: 20 } starts as { key: 'a', url: 'u' }. Only the title has a rule, so a guide may
  // be saved with an empty description.
  const form = useForm<GuideContent>({
    initial: {
      description: guide?.description ?? '',
      media: guide?.media.map(({ key, url }) => ({ key, url })) ?? [],
      title: guide?.title ?? '',
    },
    rules: { title: isFilled },
  });
  const save = () => form.submit(onSubmit);
  const upload = useGuideUploads(form);
  const title = intl.formatMessage({ defaultMessage: 'Title' });
  const description = intl.formatMessage({ defaultMessage: 'Description' });
  return (
    <>
      <NavBarForModals
        rightButtons={[
          guide
            ? saveButton('NAVBAR_BUTTON_GUIDE_UPDATE_SAVE', save, form.canSubmit)
            : createButton('NAVBAR_BUTTON_GUIDE_ADD_SAVE', save, form.canSubmit),
        ]}
      />
      <ModalBodyKeyboardAwareScrollView>
        <SectionGroup>
          <ListItemInputText
            {...form.input('title')}
            autoCapitalize="sentences"
            autoFocus={!guide}
            isRequired
            label={Platform.OS === 'ios' ? undefined : title}
            placeholder={title}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: title })}
          />
        </SectionGroup>
        <SectionGroup>
          <TextareaWithKeyboardAccessory
            {...form.input('description')}
            inputAccessoryViewID={DESCRIPTION_ID}
            label={description}
            numberOfLines={10}
            onMediaUpload={upload}
            placeholder={description}
          />
        </SectionGroup>
      </ModalBodyKeyboardAwareScrollView>
      <InputAccessoryViewMarkdown nativeID={DESCRIPTION_ID} />
    </>
  );
}
