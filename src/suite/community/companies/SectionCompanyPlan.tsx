import { useIntl } from 'react-intl';
import { ActionLinkBlue } from '../../../components/buttons/ActionLinkBlue';
import { openURLEmbedded } from '../../../components/feedback/openURL';
import { SectionButton } from '../../../components/sections/SectionButton';
import { SectionGroup } from '../../../components/sections/SectionGroup';
import { useScreen } from '../../../navigation/useScreen';
import { useAppSelector } from '../../../store/store';
import { helpUrl } from '../../../utils/environment';
import { hasOrganizationAccessKisi } from '../../organizations/rules';
import { getCreditsEmoji } from '../../organizations/selectors';
import type { Organization } from '../../organizations/types';
import { ButtonPlan } from '../../plans/ButtonPlan';
import { isCompanyPlan } from '../../plans/rules';
import { getPlanPrice, getPlanRepeatText, getPlanTitle } from '../../plans/texts';
import type { Company } from './types';

interface Props {
  company: Company;
  organization: Organization;
}

/** The company's plan, or the way to give it one. */
export function SectionCompanyPlan({ company, organization }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const header = intl.formatMessage({ defaultMessage: 'Plan' });
  const props = { company, organization };

  if (!isCompanyPlan(company)) {
    return (
      <>
        <SectionGroup
          footer={intl.formatMessage({ defaultMessage: "This company doesn't have a plan." })}
          header={header}
          hideMarginBottom
        />
        <SectionButton
          label={intl.formatMessage({ defaultMessage: 'Assign' })}
          onTap={() => openModal('ModalOrganizationCommunityCompanyPlanAssign', props)}
          typeAndroid="filled-tonal"
        />
      </>
    );
  }
  const { kisiGroupSyncError: errorText, kisiGroupSyncStatus } = company;
  const hasKisiError =
    hasOrganizationAccessKisi(organization) && kisiGroupSyncStatus === 'INTEGRATION_SYNC_STATUS_ERROR' && errorText;
  return (
    <SectionGroup footerError={hasKisiError && <KisiError errorText={errorText} />} header={header}>
      <ButtonPlan
        onTap={() => openModal('ModalOrganizationCommunityCompanyPlanEdit', props)}
        period={getPlanRepeatText(intl, company, organization.timezoneId)}
        price={getPlanPrice({ creditsEmoji, intl, organization }, company.planWithAddonsPrice, company.planCredits)}
        title={getPlanTitle(intl, company.planTitle)}
      />
    </SectionGroup>
  );
}

/** The company's doors don't open as its plan says. */
function KisiError({ errorText }: { errorText: string }) {
  const intl = useIntl();
  return (
    <>
      {intl.formatMessage({ defaultMessage: 'Kisi returned the following error: "{errorText}"' }, { errorText })}
      {helpUrl && ' '}
      {helpUrl && (
        <ActionLinkBlue href={`${helpUrl}/en/article/solve-kisi-sync-errors-e6pi39/`} hrefOpenMobile={openURLEmbedded}>
          {intl.formatMessage({ defaultMessage: 'Learn More' })}
        </ActionLinkBlue>
      )}
    </>
  );
}
