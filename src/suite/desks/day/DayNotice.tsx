/*
 * Builds the messages of a day in three layers. DayNotice lays out a text and an optional button,
 * DayFailure adds a Retry button to it, and BookingsFailure fills in the text for bookings. The
 * retry handler passes through all of them unchanged, so the caller decides what is fetched again.
 */
import { useIntl } from 'react-intl';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { BUTTON_3_LINES_HEIGHT } from '@/components/layout/sizes';
import { ListItemEmpty } from '@/components/list-items/ListItemEmpty';

interface Props {
  /** What can be done about it. */
  button?: { label: string; onTap: () => void };
  text: string;
}

/** Says in place of a day's desks or bookings why there are none. */
export function DayNotice({ button, text }: Props) {
  // Without a button the expression gives undefined, so no empty wrapper takes up room.
  return (
    <ListItemEmpty
      button={
        button && (
          <ButtonsBigWrapper>
            <ButtonBigPrimary {...button} />
          </ButtonsBigWrapper>
        )
      }
      styleHeight={BUTTON_3_LINES_HEIGHT}
      text={text}
    />
  );
}

/**
 * Takes its text from outside because desks and bookings fail separately and each has its own
 * message.
 */
export function DayFailure({ onRetry, text }: { onRetry: () => void; text: string }) {
  const intl = useIntl();
  return <DayNotice button={{ label: intl.formatMessage({ defaultMessage: 'Retry' }), onTap: onRetry }} text={text} />;
}

/** For both views of a day. */
export function BookingsFailure({ onRetry }: { onRetry: () => void }) {
  const intl = useIntl();
  return (
    <DayFailure
      onRetry={onRetry}
      text={intl.formatMessage({
        id: 'suite-page-organization-membership-user-desk-bookings-fetch-failure',
        defaultMessage: "Couldn't show bookings. Check the internet and try again.",
      })}
    />
  );
}
