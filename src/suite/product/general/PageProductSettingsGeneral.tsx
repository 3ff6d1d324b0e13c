/*
 * Shows the icon, description, domain, administrator and legal texts of a network, and lets an
 * editor change them. NetworkSettings supplies the network and a failure node, and General passes
 * the network on to the sections. The selector getIsProductEditor picks the branch in each place:
 * an editor gets the edit button, the failure, a picker for the administrator and modals for the
 * legal texts, while others get a plain administrator row and the published texts.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { CenterRowWrapper } from '@/components/layout/CenterRowWrapper';
import { openImages } from '@/components/media/openImages';
import { UserPhotoWithMarginVertical } from '@/components/media/UserPhoto';
import { editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { TextUniversalMarkdownMedium } from '@/components/texts/TextMarkdown';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getAppPrivacyUrl, getAppTermsUrl } from '@/suite/account/legal-links';
import { getIsProductEditor } from '@/suite/organizations/selectors';
import type { Network } from '@/suite/organizations/types';
import { isFilled } from '@/utils/checks';
import { NetworkSettings } from '../NetworkSettings';
import { SectionCustomDomain } from './SectionCustomDomain';
import { SectionProductAdmin, SectionProductAdminSelect } from './SectionProductAdmin';

interface Props {
  network: Network;
}

/** The network as its members know it. */
export default function PageProductSettingsGeneral() {
  return <NetworkSettings>{(network, failure) => <General failure={failure} network={network} />}</NetworkSettings>;
}

function General({ failure, network }: Props & { failure: ReactNode }) {
  const { openModal } = useScreen();
  const isEditor = useAppSelector(getIsProductEditor);
  const { customDomain, description, iconOriginalUrl, title, userRef } = network;
  // Decides which section carries the title. With a description the title heads that section;
  // without one it moves to the domain section, so the page has it as a header exactly once.
  const hasDescription = isFilled(description);
  const edit = () => openModal('ModalProductSettingsEdit', { network });
  // The key on SectionCustomDomain makes React mount it anew when the domain changes. Its request
  // is made with the network's id alone, which stays the same, so without the key a new domain
  // could keep the verdict on the old one. Tapping the photo does nothing when the network has no
  // icon.
  return (
    <>
      <NavBarForPages rightButtons={isEditor && [editButton('NAVBAR_BUTTON_PRODUCT_SETTINGS_MAIN_EDIT', edit)]} />
      <PageBodySafeAreaScrollView>
        {isEditor && failure}
        <CenterRowWrapper>
          <UserPhotoWithMarginVertical
            label={title}
            onPhotoTap={() => iconOriginalUrl && openImages({ media: [{ url: iconOriginalUrl }] })}
            url={iconOriginalUrl}
          />
        </CenterRowWrapper>
        {hasDescription && (
          <SectionGroup contentIsPadding header={title} headerIsLarge>
            <TextUniversalMarkdownMedium>{description}</TextUniversalMarkdownMedium>
          </SectionGroup>
        )}
        <SectionCustomDomain header={hasDescription ? undefined : title} key={customDomain} network={network} />
        {isEditor ? <SectionProductAdminSelect network={network} /> : <SectionProductAdmin userRef={userRef} />}
        <SectionLegal network={network} />
      </PageBodySafeAreaScrollView>
    </>
  );
}

/** Editors write these texts, everybody else reads them where they are published. */
function SectionLegal({ network }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const isEditor = useAppSelector(getIsProductEditor);
  // Both URLs are read for editors too, though only the other branch uses them, because hooks
  // can't be called conditionally.
  const privacyUrl = useAppSelector(getAppPrivacyUrl);
  const termsUrl = useAppSelector(getAppTermsUrl);
  // The modals receive the whole network, but the form behind them uses its id only and takes the
  // text from the store.
  return (
    <SectionGroup>
      <ButtonFull
        isBorderBottom
        label={intl.formatMessage({ defaultMessage: 'Privacy Policy' })}
        onTap={() => (isEditor ? openModal('ModalProductPrivacyEdit', { network }) : openURLEmbedded(privacyUrl))}
      />
      <ButtonFull
        label={intl.formatMessage({ defaultMessage: 'Terms of Use' })}
        onTap={() => (isEditor ? openModal('ModalProductTermsEdit', { network }) : openURLEmbedded(termsUrl))}
      />
    </SectionGroup>
  );
}
