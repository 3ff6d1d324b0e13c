/*
 * Shows the plan of a member or a company as a row that opens its editing, or, where there is
 * none, a note and a button to assign one. isPlanAssigned splits the two cases with an early
 * return, so the code after it reads the plan's fields from a holder that has a plan. An error
 * from Kisi appears in the footer under the row.
 */
import { useIntl } from 'react-intl';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { SectionButton } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppSelector } from '@/store/store';
import { hasOrganizationAccessKisi } from '@/suite/organizations/rules';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { ButtonPlan } from '@/suite/plans/ButtonPlan';
import { isPlanAssigned } from '@/suite/plans/rules';
import { getPlanPrice, getPlanRepeatText, getPlanTitle } from '@/suite/plans/texts';
import type { PlanAssignment } from '@/suite/plans/types';
import { helpUrl } from '@/utils/environment';

interface Props {
  /** The member or company. */
  holder: PlanAssignment;
  /**
   * Reached only without a plan, just as onEdit is reached only with one, so a caller has to pass
   * both.
   */
  onAssign: () => void;
  onEdit: () => void;
  organization: Organization;
  /** Says that there is no plan. */
  textNone: string;
}

/** The plan of a member or a company, or the way to give them one. */
export function SectionPlan({ holder, onAssign, onEdit, organization, textNone }: Props) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const header = intl.formatMessage({ defaultMessage: 'Plan' });
  if (!isPlanAssigned(holder)) {
    return (
      <>
        <SectionGroup footer={textNone} header={header} hideMarginBottom />
        <SectionButton
          label={intl.formatMessage({ defaultMessage: 'Assign' })}
          onTap={onAssign}
          typeAndroid="filled-tonal"
        />
      </>
    );
  }
  const { kisiGroupSyncError: errorText, kisiGroupSyncStatus } = holder;
  // Needs all three: a location with Kisi access, the error status, and a text to show. A status
  // left on the holder is thus ignored where Kisi isn't in use. Since these are constants, testing
  // hasKisiError also tells TypeScript that errorText is set when it goes to KisiError.
  const hasKisiError =
    hasOrganizationAccessKisi(organization) && kisiGroupSyncStatus === 'INTEGRATION_SYNC_STATUS_ERROR' && errorText;
  return (
    <SectionGroup footerError={hasKisiError && <KisiError errorText={errorText} />} header={header}>
      <ButtonPlan
        onTap={onEdit}
        period={getPlanRepeatText(intl, holder, organization.timezoneId)}
        price={getPlanPrice({ creditsEmoji, intl, organization }, holder.planWithAddonsPrice, holder.planCredits)}
        title={getPlanTitle(intl, holder.planTitle)}
      />
    </SectionGroup>
  );
}

/** The doors don't open as the plan says. */
function KisiError({ errorText }: { errorText: string }) {
  // The link depends on helpUrl. Without it the error stands alone, and the space goes too. That
  // space is written out because JSX drops the line break between the text and the link.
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
