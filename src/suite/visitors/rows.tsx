import { useIntl } from 'react-intl';
import { BUTTON_FULL_PHOTO_BIG } from '@/components/layout/sizes';
import { ListItemButton3Lines } from '@/components/list-items/ListItemButton3Lines';
import { PhotoPlaceholder } from '@/components/media/PhotoPlaceholder';
import { getFirstLetterToUpper } from '@/components/media/photo-colors';
import { StyledText } from '@/components/texts/StyledText';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { parseDateToTimestamp } from '@/utils/dates';
import { useTheme } from '@/utils/theme';
import { formatDateTimeRelative } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import type { Visit, VisitRequest } from './types';
import { getVisitState, VisitDate } from './VisitDate';
import { getVisitorName } from './visitor-name';

interface VisitProps {
  isBorderBottom: boolean;
  timezoneId: string;
  visit: Visit;
}

/** A visit in a list. What is still to come today stands out, what is over steps back. */
export function RowVisit({ isBorderBottom, timezoneId, visit }: VisitProps) {
  const { colors } = useTheme();
  const { openPage } = useScreen();
  const link = { organizationId: visit.organizationRef, visitId: visit.id };
  const name = getVisitorName(visit);
  const isOver = getVisitState(visit, useNow(), timezoneId) === 'over';
  return (
    <ListItemButton3Lines
      href={getHref('PageOrganizationVisitorsVisitMain', link)}
      iconLeftContainerWidth={BUTTON_FULL_PHOTO_BIG}
      isBorderBottom={isBorderBottom}
      line1StyleColor={isOver ? colors.onSurfaceVariant : undefined}
      line1Text={name}
      line2Text={<VisitDate material="textAppearanceBodyMedium" timezoneId={timezoneId} visit={visit} />}
      onTap={() => openPage('PageOrganizationVisitorsVisitMain', link)}
      renderIconLeft={() => <VisitorDisc isOver={isOver} name={name} />}
    />
  );
}

function VisitorDisc({ isOver, name }: { isOver: boolean; name: string }) {
  const { colors } = useTheme();
  if (!isOver) return <PhotoPlaceholder diameter={BUTTON_FULL_PHOTO_BIG} label={name} />;
  return (
    <PhotoPlaceholder diameter={BUTTON_FULL_PHOTO_BIG} style={{ backgroundColor: colors.surfaceVariant }}>
      <StyledText
        aria-hidden
        material="textAppearanceHeadlineSmall"
        maxFontSizeMultiplier={1}
        styleColor={colors.onSurfaceVariant}
      >
        {getFirstLetterToUpper(name)}
      </StyledText>
    </PhotoPlaceholder>
  );
}

interface RequestProps {
  isBorderBottom: boolean;
  visitRequest: VisitRequest;
}

/** Somebody who asks to be received, and since when. */
export function RowVisitRequest({ isBorderBottom, visitRequest }: RequestProps) {
  const intl = useIntl();
  const now = useNow();
  const { openPage } = useScreen();
  const link = { organizationId: visitRequest.organizationRef, visitRequestId: visitRequest.id };
  return (
    <ListItemButton3Lines
      href={getHref('PageOrganizationVisitorsVisitRequest', link)}
      isBorderBottom={isBorderBottom}
      line1Text={getVisitorName(visitRequest)}
      line2Text={formatDateTimeRelative(parseDateToTimestamp(visitRequest.createDate), intl.formatRelativeTime, now)}
      onTap={() => openPage('PageOrganizationVisitorsVisitRequest', link)}
      photoUrl={null}
    />
  );
}
