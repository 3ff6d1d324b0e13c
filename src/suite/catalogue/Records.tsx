/*
 * Turns pages of applications or orders into rows of three lines: title, person and time since
 * creation, with an optional value beside them. The caller supplies the wording and the tap
 * through functions of a record, while paging, the failure text and the empty title pass straight
 * through to PageBodyPages.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyPages } from '@/components/bodies/PageBodyPages';
import { BUTTON_3_LINES_HEIGHT } from '@/components/layout/sizes';
import { ListItemButton3Lines } from '@/components/list-items/ListItemButton3Lines';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import type { User } from '@/suite/people/types';
import { parseDateToTimestamp } from '@/utils/dates';
import { formatDateTimeRelative } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';

/**
 * The least that a record must have; the name and the time are read from these fields, so callers
 * supply no functions for them.
 */
interface Made {
  createDate: string;
  user?: User | null;
}

interface Props<Item> extends Pick<ComponentProps<typeof PageBodyPages<Item>>, 'pages' | 'textFailed' | 'titleEmpty'> {
  /** What they have applied for or ordered. */
  getTitle: (record: Item) => string;
  getValue?: (record: Item) => string | undefined;
  onTap: (record: Item) => void;
}

/** Who has applied for or ordered what, and when. */
export function Records<Item extends Made>({ getTitle, getValue, onTap, ...list }: Props<Item>) {
  const intl = useIntl();
  // One moment is shared by all rows of a render, so their relative times agree with each other.
  const now = useNow();
  return (
    <PageBodyPages
      {...list}
      getRowHeight={() => BUTTON_3_LINES_HEIGHT}
      renderRow={({ isBorderBottom, item }) => (
        <ListItemButton3Lines
          isBorderBottom={isBorderBottom}
          line1Text={getTitle(item)}
          line2Text={getUserFullNameForMembershipActivated(intl, item.user)}
          line3Text={formatDateTimeRelative(parseDateToTimestamp(item.createDate), intl.formatRelativeTime, now)}
          onTap={() => onTap(item)}
          value={getValue?.(item)}
        />
      )}
    />
  );
}
