/*
 * Edits the cover, title and description of an offer. Text fields are bound to the form by name,
 * while the cover goes through usePhotoField, which reports a key that is put into the form as
 * imageKey. OfferFormState is also the type by which the other sections know the form.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import type { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { PhotoUpload } from '@/components/media/PhotoUpload';
import { usePhotoField } from '@/components/media/usePhotoField';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import type { Offer } from '../types';
import type { OfferValues } from './values';

/**
 * Taken from the return type of useForm, so it follows changes there, and limited to the members
 * that the sections use.
 */
export type OfferFormState = Pick<
  ReturnType<typeof useForm<OfferValues>>,
  'change' | 'input' | 'isBusy' | 'select' | 'toggle' | 'values' | 'waitFor'
>;

interface Props {
  /** Stands under the title. */
  children?: ReactNode;
  form: OfferFormState;
  kind: 'benefit' | 'service';
  offer?: Offer;
}

/** How an offer looks, what it is called and what it is. */
export function SectionOffer({ children, form, kind, offer }: Props) {
  const intl = useIntl();
  // The stored offer gives only the picture to begin with; what gets saved is the imageKey in the
  // form, where null means that the cover was taken away. The form's waitFor is handed on so that
  // the photo field can make the form wait.
  const photo = usePhotoField({
    initialUrl: offer?.coverUrl,
    onChange: (imageKey) => form.change({ imageKey }),
    owner: { of: kind },
    waitFor: form.waitFor,
  });
  // Also fills in the error text, which becomes "Type a Title." in English.
  const title = intl.formatMessage({ defaultMessage: 'Title' });
  const description = intl.formatMessage({ defaultMessage: 'Description' });
  return (
    <>
      <PhotoUpload id={offer?.id} isDisabled={form.isBusy} kind="offer" photo={photo} />
      <SectionGroup>
        <ListItemInputText
          {...form.input('title')}
          autoCapitalize="sentences"
          autoCorrect={false}
          isBorderBottom={Boolean(children)}
          isRequired
          label={title}
          placeholder={title}
          textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: title })}
        />
        {children}
      </SectionGroup>
      <SectionGroupInputTextarea {...form.input('description')} label={description} placeholder={description} />
    </>
  );
}
