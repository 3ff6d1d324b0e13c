/*
 * Holds the state of the profile form and the pieces that draw it. useProfileForm ties two things
 * together: the photo field writes its key into the form through onChange, and it is given
 * form.waitFor in return. Each component takes the resulting profile object, so a page can lay
 * them out as it likes while they all edit the same values.
 */
import { useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { InputPhoneNumber } from '@/components/inputs/InputPhoneNumber';
import { UserPhotoUploadWithPlaceholder } from '@/components/media/UserPhotoUploadWithPlaceholder';
import { usePhotoField } from '@/components/media/usePhotoField';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import type { User } from '@/suite/people/types';
import { isFilled, isPhoneNumberEmptyOrValid } from '@/utils/checks';
import { formatName } from '@/utils/names';
import { NameFields } from './NameFields';

/**
 * The crop is a square of 800, and the image may measure up to 1600 a side, twice the crop.
 */
const photoConfig = {
  cropperBorderRadiusWeb: 800,
  cropperPhotoHeight: 800,
  cropperPhotoWidth: 800,
  cropping: true,
  imageMaxHeight: 1600,
  imageMaxWidth: 1600,
};

/** What people tell of themselves. `form.submit` gets the fields of the record that they edit. */
export function useProfileForm({ about, id, name, phoneNumber, photoKey, photoUrl, surname }: User) {
  // Missing texts start as '' because the inputs edit strings, while photoKey isn't typed and is
  // taken as it is. The name has to be filled in; the phone number may stay empty but must be
  // valid once there is one.
  const form = useForm({
    initial: {
      about: about ?? '',
      name: name ?? '',
      phoneNumber: phoneNumber ?? '',
      photoKey,
      surname: surname ?? '',
    },
    rules: { name: isFilled, phoneNumber: isPhoneNumberEmptyOrValid },
  });
  const photo = usePhotoField({
    config: photoConfig,
    initialUrl: photoUrl,
    // The form holds the photo's key and not its address; what the page shows comes from
    // photo.url.
    onChange: (key) => form.change({ photoKey: key }),
    owner: { userId: id },
    waitFor: form.waitFor,
  });
  return { form, photo };
}

interface Props {
  contentIsInverted?: boolean;
  profile: ReturnType<typeof useProfileForm>;
}

/**
 * The full name is put together from the form's current values and not from the saved record, so
 * it follows the typing. The photo can't be changed while the form is busy.
 */
export function ProfilePhotoAndName({ contentIsInverted, profile: { form, photo } }: Props) {
  const intl = useIntl();
  return (
    <>
      <UserPhotoUploadWithPlaceholder
        buttonDeleteLabel={intl.formatMessage({ defaultMessage: 'Delete Photo' })}
        imagePickerConfig={photo.imagePickerConfig}
        isDisabled={form.isBusy}
        onPhotoDeleteTap={photo.remove}
        onPhotoUploadTap={photo.onImageUploadTap}
        userFullName={formatName(form.values.name, form.values.surname)}
        userPhoto={photo.url}
      />
      <NameFields contentIsInverted={contentIsInverted} form={form} />
    </>
  );
}

export function ProfilePhoneNumber({ contentIsInverted, profile: { form } }: Props) {
  return <InputPhoneNumber {...form.input('phoneNumber')} contentIsInverted={contentIsInverted} />;
}

export function ProfileAbout({ contentIsInverted, profile: { form } }: Props) {
  const intl = useIntl();
  const label = intl.formatMessage({ id: 'utils-fields-about', defaultMessage: 'About' });
  return (
    <SectionGroupInputTextarea
      {...form.input('about')}
      contentIsInverted={contentIsInverted}
      isPaddingLeftAndroid
      label={label}
      numberOfLines={1}
      placeholder={label}
      textHelper={intl.formatMessage({
        defaultMessage: 'Any details such as age, occupation or city. Example: 23 y.o. designer from San Francisco.',
      })}
    />
  );
}
