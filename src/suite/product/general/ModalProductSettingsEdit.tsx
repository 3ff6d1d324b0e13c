/*
 * Edits the title, description, custom domain and icon of a network in one form. getValues turns
 * the network into form values, the inputs and the photo field change them, and getFields turns
 * them into what is sent. The photo field has no save of its own: it writes the key of a new icon
 * into the form, which sends it along with the texts. One update goes out for all of it, and the
 * modal closes after that.
 */
import { defineMessage, useIntl } from 'react-intl';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { UserPhotoUploadWithPlaceholder } from '@/components/media/UserPhotoUploadWithPlaceholder';
import { usePhotoField } from '@/components/media/usePhotoField';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputText, SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { fetchNetworkUpdate } from '@/suite/organizations/requests';
import type { Network } from '@/suite/organizations/types';
import { isFilled } from '@/utils/checks';
import { getHostAppWithPort, helpUrl } from '@/utils/environment';
import { isCustomDomainValid } from './rules';

/**
 * The crop and the size limits share this number, so a cropped icon is square and already fits the
 * limits. Giving them different numbers would lose that.
 */
const ICON_SIZE = 512;
const iconConfig = {
  cropperPhotoHeight: ICON_SIZE,
  cropperPhotoWidth: ICON_SIZE,
  cropping: true,
  imageMaxHeight: ICON_SIZE,
  imageMaxWidth: ICON_SIZE,
};

const deleteIcon = defineMessage({
  id: 'suite-modal-product-settings-edit-network-icon-delete',
  defaultMessage: 'Delete Icon',
});

/**
 * Text inputs need strings, so a missing domain or description becomes ''. getFields goes the
 * other way: '' or a text of blanks becomes null, and ' Fern ' becomes 'Fern'. The title has no
 * such fallback, because a rule of the form requires it.
 */
const getValues = (network: Network) => ({
  customDomain: network.customDomain ?? '',
  description: network.description ?? '',
  iconOriginalKey: network.iconOriginalKey,
  iconOriginalUrl: network.iconOriginalUrl,
  title: network.title,
});

/** As the service keeps them. */
const getFields = ({ customDomain, description, title, ...icon }: ReturnType<typeof getValues>) => ({
  ...icon,
  customDomain: customDomain.trim() || null,
  description: description.trim() || null,
  title: title.trim(),
});

/** What the network is called, how it looks in lists and where its web app is. */
export default function ModalProductSettingsEdit({ network }: { network: Network }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // A blank domain passes its rule, since it means that there is none, but 'fern' fails for want
  // of a second label. Either rule failing keeps Save disabled through form.canSubmit.
  const form = useForm({
    initial: getValues(network),
    isFocusKept: true,
    rules: { title: isFilled, customDomain: isCustomDomainValid },
  });
  // Has to come after the form, whose change and waitFor it is given.
  const icon = usePhotoField({
    config: iconConfig,
    initialUrl: network.iconOriginalUrl,
    // The old URL belongs to the old key, so both are replaced together. The modal shows icon.url,
    // not the form's URL, and so doesn't miss it.
    onChange: (iconOriginalKey) => form.change({ iconOriginalKey, iconOriginalUrl: undefined }),
    owner: { of: 'network' },
    waitFor: form.waitFor,
  });
  // Trimming happens on submission and not in the inputs, so a blank typed between two words stays
  // while the text is still being written.
  const save = () =>
    form.submitAs(getFields, async (_, edit) => {
      await dispatch(fetchNetworkUpdate({ edit, networkId: network.id }));
      await close();
    });
  const name = intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' });
  const description = intl.formatMessage({ defaultMessage: 'Description' });
  const customDomain = intl.formatMessage({
    id: 'suite-page-product-settings-main-custom-domain',
    defaultMessage: 'Custom Domain',
  });
  // Every custom button gets the delete title whatever its name is, so a button of another kind
  // would need a title of its own here. The names are passed on unchanged.
  const customButtons = icon.imagePickerConfig.customButtons.map(({ name }) => ({
    name,
    title: intl.formatMessage(deleteIcon),
  }));
  return (
    <>
      <NavBarForModals rightButtons={[saveButton('NAVBAR_BUTTON_PRODUCT_SETTINGS_EDIT_SAVE', save, form.canSubmit)]} />
      <ModalBodyKeyboardAwareScrollView>
        <UserPhotoUploadWithPlaceholder
          buttonDeleteLabel={intl.formatMessage(deleteIcon)}
          imagePickerConfig={{ ...icon.imagePickerConfig, customButtons }}
          isDisabled={form.isBusy}
          onPhotoDeleteTap={icon.remove}
          onPhotoUploadTap={icon.onImageUploadTap}
          userFullName={network.title}
          userPhoto={icon.url}
        />
        <SectionGroup>
          <ListItemInputText
            {...form.input('title')}
            isRequired
            label={name}
            placeholder={name}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: name })}
          />
        </SectionGroup>
        <SectionGroupInputTextarea
          {...form.input('description')}
          label={description}
          placeholder={description}
          textHelper={intl.formatMessage({
            id: 'suite-modal-product-settings-edit-network-description-desc',
            defaultMessage: 'Description appears on the landing web page. Leave it blank to use a default text.',
          })}
        />
        <SectionGroupInputText
          {...form.input('customDomain')}
          autoCapitalize="none"
          autoCorrect={false}
          inputMode="url"
          label={customDomain}
          placeholder={customDomain}
          textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a valid {label}.' }, { label: customDomain })}
          textHelper={<DomainHelp subdomain={network.subdomain} />}
        />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}

/**
 * Tells which address applies when the domain is left blank: for the subdomain fern that is fern,
 * a dot and the app's host with its port.
 */
function DomainHelp({ subdomain }: Pick<Network, 'subdomain'>) {
  const intl = useIntl();
  const texts = [
    intl.formatMessage({ defaultMessage: 'Custom domain for your web application.' }),
    intl.formatMessage(
      { defaultMessage: 'Leave blank to use {subdomain}.' },
      { subdomain: `${subdomain}.${getHostAppWithPort()}` },
    ),
  ];
  // The blank before the link is written out because JSX drops line breaks between elements.
  // Without a helpUrl both are left out and the sentences stand alone.
  return (
    <>
      {texts.join(' ')}
      {helpUrl && ' '}
      {helpUrl && (
        <ActionLinkBlue
          href={`${helpUrl}/en/article/set-up-subdomain-for-web-app-1cnjt8v/`}
          hrefOpenMobile={openURLEmbedded}
        >
          {intl.formatMessage({ defaultMessage: 'Learn More' })}
        </ActionLinkBlue>
      )}
    </>
  );
}
