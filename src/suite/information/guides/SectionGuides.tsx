import { useIntl } from 'react-intl';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { getErrorTypeForSuite } from '@/store/error-texts';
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
  const { error, isLoading } = useRequest(fetchGuidesGet, { organizationId });
  const open = (guideId: string) => openPage('PageOrganizationInformationGuideMain', { guideId, organizationId });
  if (!guides.length && !isAdmin) return null;
  const textNone = error
    ? getErrorTypeForSuite(error, intl)
    : intl.formatMessage({ defaultMessage: "This location doesn't have guides." });
  return (
    <SectionGroup
      footer={!guides.length && !isLoading && textNone}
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
