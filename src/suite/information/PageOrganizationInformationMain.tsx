/*
 * Draws the information page of an organization: title, address and description, contact, Wi-Fi,
 * guides and policies. The page component obtains the organization, requests it from the service
 * as well and passes the same object down to the sections. Contact and policies return null when
 * their fields are empty, so no bare frame is left behind. Admins get an edit button, which makes
 * sure that the organization is complete before it opens the update modal.
 */
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { ButtonFullEmail } from '@/components/buttons/ButtonFullEmail';
import { openURLInAppOrEmbedded, prependHttp } from '@/components/feedback/openURL';
import { useAction } from '@/components/helpers/useAction';
import { editButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { TextDescription } from '@/components/texts/TextDescription';
import { TextUniversalMedium } from '@/components/texts/TextUniversalMedium';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { openOutside } from '@/platform/links';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useTrackEvent } from '@/store/useUsageEvents';
import { getMapUrl } from '@/suite/organizations/map-link';
import { fetchOrganizationGet, fetchOrganizationTranslation } from '@/suite/organizations/requests';
import { getIsAdmin, getNetworkId } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getUserRef } from '@/suite/people/selectors';
import { useSurveyOnOpening } from '@/suite/surveys/useSurvey';
import { isFilled } from '@/utils/checks';
import { SectionGuides } from './guides/SectionGuides';
import { SectionWiFi } from './SectionWiFi';

export default function PageOrganizationInformationMain({
  organizationId,
}: ScreenProps<'PageOrganizationInformationMain'>) {
  const organization = useOrganization(organizationId);
  const networkRef = useAppSelector(getNetworkId);
  const userRef = useAppSelector(getUserRef);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  // The arguments name the network and the person besides the organization, so they differ as soon
  // as either changes. The sections below don't wait for the answer; they draw what
  // `useOrganization` returns.
  useRequest(fetchOrganizationGet, { networkRef, organizationId, userRef });
  useSurveyOnOpening('SURVEY_ANSWER_TRIGGER_TYPE_INFORMATION_PAGE_OPEN');
  return (
    <>
      <Bar isAdmin={isAdmin} organization={organization} />
      <PageBodySafeAreaScrollView>
        <SectionTitleAndDescription organization={organization} />
        <SectionContact organization={organization} />
        <SectionWiFi organization={organization} />
        <SectionGuides isAdmin={isAdmin} organizationId={organizationId} />
        <SectionPolicies organization={organization} />
      </PageBodySafeAreaScrollView>
    </>
  );
}

interface Props {
  organization: Organization;
}

/**
 * Without admin rights `rightButtons` is false and no edit button is made. The button is also off
 * while `edit` runs, so a second tap during the fetch can't open the form twice.
 */
function Bar({ isAdmin, organization }: Props & { isAdmin: boolean }) {
  const dispatch = useAppDispatch();
  const { openModal } = useScreen();
  const edit = useAction(async () => {
    // The form saves all that it shows, and a location lacks its Wi-Fi password once a session has ended.
    const isWhole = organization.wifiPassword !== undefined;
    // Only undefined leads to a fetch; a password of null is known to be absent and counts as
    // whole. The modal is given the fetched organization, because the one in the props is still
    // the incomplete one at this point.
    const latest = isWhole
      ? { organization }
      : await dispatch(fetchOrganizationGet({ organizationId: organization.id }));
    // Not reached when the fetch throws, so the form doesn't open with an empty password that
    // saving might take for a real one.
    openModal('ModalOrganizationInformationUpdate', { organization: latest.organization });
  });
  return (
    <NavBarForPages
      rightButtons={isAdmin && [editButton('NAVBAR_BUTTON_INFORMATION_EDIT', edit.run, !edit.isRunning)]}
    />
  );
}

function SectionTitleAndDescription({ organization }: Props) {
  const track = useTrackEvent();
  const { address, description, descriptionLocale, id: organizationId, networkRef, title } = organization;
  // Records the tap before the map opens outside the app, and returns what `openOutside` returns
  // so that the link can go on with it.
  const openMap = (url: string) => {
    track('AMPLITUDE_EVENT_INFORMATION_ADDRESS_TAP', { networkId: networkRef, organizationId });
    return openOutside(url);
  };
  // The title is shown in any case. With neither an address nor a filled description the group has
  // no content below its header.
  return (
    <SectionGroup contentIsPadding header={title} headerIsLarge>
      {(address || isFilled(description)) && (
        <>
          {address && (
            <TextUniversalMedium>
              <ActionLinkBlue href={getMapUrl(address)} hrefOpenMobile={openMap}>
                {address}
              </ActionLinkBlue>
            </TextUniversalMedium>
          )}
          <TextDescription
            fetchTranslationGet={(locale) => fetchOrganizationTranslation({ locale, organizationId })}
            locale={descriptionLocale}
          >
            {description}
          </TextDescription>
        </>
      )}
    </SectionGroup>
  );
}

function SectionContact({ organization: { email, link } }: Props) {
  const intl = useIntl();
  // Undefined stands for having no website. This one value decides whether the section shows,
  // whether the email gets a border below it, and whether there is a button; it is also the
  // address that is shown and opened, so these can't disagree.
  const url = link && isFilled(link) ? prependHttp(link) : undefined;
  // Comes before the group is drawn, as a `SectionGroup` with two absent buttons would still be
  // rendered.
  if (!isFilled(email) && !url) return null;
  return (
    <SectionGroup>
      {isFilled(email) && <ButtonFullEmail isBorderBottom={Boolean(url)} value={email} />}
      {url && (
        <ButtonFull
          href={url}
          iconLeftNameAndroid="link"
          label={intl.formatMessage({ defaultMessage: 'Website' })}
          onTap={() => openURLInAppOrEmbedded(url)}
          value={url}
        />
      )}
    </SectionGroup>
  );
}

/**
 * The text itself travels as the parameter of the modal, which therefore needs no request of its
 * own.
 */
function SectionPolicies({ organization: { policyDetails } }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  // The first check rules out null and undefined, since the modal takes `policyDetails` as a
  // required string. The second leaves out a text that isn't filled.
  if (!policyDetails || !isFilled(policyDetails)) return null;
  return (
    <SectionGroup
      header={intl.formatMessage({
        id: 'suite-modal-organization-information-update-policies-section-title',
        defaultMessage: 'Policies',
      })}
    >
      <ButtonFull
        label={intl.formatMessage({ defaultMessage: 'Refund Policy' })}
        onTap={() => openModal('ModalOrganizationInformationPolicyDetails', { policyDetails })}
      />
    </SectionGroup>
  );
}
