/*
 * Lists an organization's guides by title and lets administrators create more. The request fills
 * the store, and the rows come from the selector, so a created or deleted guide changes the list
 * without another request. Rows and the create modal share one way to open a guide's page.
 */
import { useIntl } from 'react-intl';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { ListFailure } from '@/components/lists/ListFailure';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchGuidesGet } from './requests';
import { getGuidesByOrganizationId } from './selectors';

interface Props {
  isAdmin: boolean;
  organizationId: string;
}

export function SectionGuides({ isAdmin, organizationId }: Props) {
  const intl = useIntl();
  const { openModal, openPage } = useScreen();
  const guides = useAppSelector((state) => getGuidesByOrganizationId(state, organizationId));
  const request = useRequest(fetchGuidesGet, { organizationId });
  const { error, isLoading } = request;
  // Also serves as `onCreated`, so a new guide's page opens once its modal has closed.
  const open = (guideId: string) => openPage('PageOrganizationInformationGuideMain', { guideId, organizationId });
  // Members don't see an empty section, not even while it loads. An error keeps it visible so that
  // ListFailure can show, and administrators keep it for the Create button.
  if (!guides.length && !isAdmin && !error) return null;
  const textNone = intl.formatMessage({ defaultMessage: "This location doesn't have guides." });
  // The loader and the footer are for an empty list only: with three guides stored, a reload
  // leaves the rows as they are. The footer also waits for loading to end without an error, since
  // before that nobody knows that there are none. Of three rows, a member sees a border under the
  // first two; an administrator also sees one under the third, because the Create button follows
  // it.
  return (
    <SectionGroup
      footer={!guides.length && !isLoading && !error && textNone}
      header={intl.formatMessage({ defaultMessage: 'Guides' })}
      isLoading={!guides.length && isLoading}
    >
      {guides.map(({ id: guideId, title }, index) => (
        <ButtonFull
          href={getHref('PageOrganizationInformationGuideMain', { guideId, organizationId })}
          isBorderBottom={isAdmin || index < guides.length - 1}
          key={guideId}
          label={title}
          onTap={() => open(guideId)}
        />
      ))}
      <ListFailure request={request} />
      {isAdmin && (
        <ButtonsRowColumn>
          <ButtonFullListItem
            label={intl.formatMessage({ defaultMessage: 'Create' })}
            onTap={() => openModal('ModalOrganizationGuideCreate', { onCreated: open, organizationId })}
            typeAndroid="filled-tonal"
          />
        </ButtonsRowColumn>
      )}
    </SectionGroup>
  );
}
