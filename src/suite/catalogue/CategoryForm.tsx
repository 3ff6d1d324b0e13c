/*
 * Edits the one field of a category, for a new one as well as an existing one. The form helper
 * holds the value and its rule, the bar's button submits it, and `onSubmit` does the actual
 * saving.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { createButton, saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { Edit } from '@/utils/changes';
import { isFilled } from '@/utils/checks';
import type { Category } from './types';

type Title = Pick<Category, 'title'>;

interface Props {
  buttonId: string;
  /** Without it a new one is made. */
  category?: Category;
  /**
   * Gets the form's values and, beside them, the edit, so that the caller can choose which of the
   * two to send.
   */
  onSubmit: (values: Title, edit: Edit<Title>) => Promise<void>;
}

/** What a category is called. */
export function CategoryForm({ buttonId, category, onSubmit }: Props) {
  const intl = useIntl();
  // A new category starts with an empty title, which `isFilled` rejects.
  const form = useForm({ initial: { title: category?.title ?? '' }, rules: { title: isFilled } });
  const submit = () => form.submit(onSubmit);
  // Used three times: as label, as placeholder and inside the error text, where "Name" gives "Type
  // a Name."
  const label = intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' });
  // Whether there is a category decides between the save and the create button, and only a new one
  // takes the focus at once.
  return (
    <>
      <NavBarForModals rightButtons={[(category ? saveButton : createButton)(buttonId, submit, form.canSubmit)]} />
      <ModalBodyScrollView>
        <SectionGroup>
          <ListItemInputText
            {...form.input('title')}
            autoFocus={!category}
            isRequired
            label={label}
            placeholder={label}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label })}
          />
        </SectionGroup>
      </ModalBodyScrollView>
    </>
  );
}
