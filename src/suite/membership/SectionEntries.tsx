/*
 * Draws a titled group of links to membership pages, each row with the button component that its
 * entry names. Callers may leave false in the list for what isn't permitted; those are removed
 * before anything is drawn.
 */
import type { ComponentType } from 'react';
import { IconWarning } from '@/components/icons/IconWarning';
import type { RowProps } from '@/components/list-items/row-props';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import type { PageName } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';

/** What a person or their company has at a location. */
type MembershipPage = Extract<PageName, `PageOrganizationMembership${'Company' | 'User'}${string}`>;

/**
 * `Entry` is a component, not an element, so that the section itself can add the link, the border
 * and the warning.
 */
interface MembershipEntry {
  Entry: ComponentType<RowProps>;
  hasWarning?: boolean;
  label: string;
  page: MembershipPage;
  value?: string | null;
}

interface Props {
  /** Those that the person may open. */
  entries: readonly (MembershipEntry | false)[];
  header: string;
  organizationId: string;
}

export function SectionEntries({ entries, header, organizationId }: Props) {
  const { openPage } = useScreen();
  // Filtering comes before the borders are worked out: of six entries with four false, two remain,
  // and only the first of them gets a border.
  const shown = entries.filter((entry) => entry !== false);
  // The page is the key, so it may occur only once in a section. `href` and `onTap` must lead to
  // the same place, hence the same page and parameters in both.
  return (
    <SectionGroup header={header} headerIsLarge>
      {shown.map(({ Entry, hasWarning, page, ...row }, index) => (
        <Entry
          {...row}
          href={getHref(page, { organizationId })}
          isBorderBottom={index < shown.length - 1}
          key={page}
          onTap={() => openPage(page, { organizationId })}
          renderIconCustom={hasWarning ? ({ size }) => <IconWarning size={size} /> : undefined}
        />
      ))}
    </SectionGroup>
  );
}
