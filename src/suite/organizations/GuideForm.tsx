/*
 * Renders the title and description form that the create and update modals share. The caller
 * supplies the button and an async `onSubmit`; the form holds the values, checks the title and
 * hands the content over on a tap. Uploads work on the same form object, because `media` is part
 * of the content but has no input of its own here.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import {
  InputAccessoryViewMarkdown,
  isFilled,
  ListItemInputText,
  ModalBodyKeyboardAwareScrollView,
  NavBarForModals,
  SectionGroup,
  TextareaWithKeyboardAccessory,
  useForm,
} from '../../components';
import type { Guide } from './types';
import { useGuideUploads } from './useGuideUploads';

export type GuideContent = Pick<Guide, 'description' | 'media' | 'title'>;

interface Props {
  button: { id: string; text: string };
  /**
   * Without it the form is for a new guide: the fields start empty and the title takes the focus.
   */
  guide?: Guide;
  onSubmit: (content: GuideContent) => Promise<void>;
}

/**
 * Links the textarea to the Markdown bar at the bottom. Both must carry the same ID, or iOS can't
 * match them.
 */
const DESCRIPTION_ID = 'guideDescriptionID';

export function GuideForm({ button, guide, onSubmit }: Props) {
  const intl = useIntl();
  // Media items are cut down to `key` and `url`, so anything else they hold isn't submitted. Only
  // the title has a rule; an empty description passes.
  const form = useForm<GuideContent>({
    initial: {
      description: guide?.description ?? '',
      media: guide?.media.map(({ key, url }) => ({ key, url })) ?? [],
      title: guide?.title ?? '',
    },
    rules: { title: isFilled },
  });
  const upload = useGuideUploads(form);
  const title = intl.formatMessage({ defaultMessage: 'Title' });
  const description = intl.formatMessage({ defaultMessage: 'Description' });
  return (
    <>
      <NavBarForModals
        rightButtons={[{ ...button, enabled: form.canSubmit, iconAndroid: 'done', onTap: () => form.submit(onSubmit) }]}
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
