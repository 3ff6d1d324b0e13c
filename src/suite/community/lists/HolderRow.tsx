/*
 * Lays out an administrator's row on a three-line list item: the label, then the balances from
 * `getBalances`, then the plan. Without a plan the third line says so in yellow. The first line is
 * drawn by hand only if an icon has to follow the name, while badge and warning share the end of
 * the row.
 */
import type { ReactNode } from 'react';
import { IconWarning } from '@/components/icons/IconWarning';
import { ListItemButton3Lines } from '@/components/list-items/ListItemButton3Lines';
import { ListItemTitleRow, ListItemTitleText } from '@/components/list-items/ListItemWrapper';
import { isPlanAssigned } from '@/suite/plans/rules';
import { getPlanTitle } from '@/suite/plans/texts';
import { useTheme } from '@/utils/theme';
import { getBalances, type Place } from './holder-texts';
import type { Holder } from './sorting';

interface Props {
  /** Stands at the end. */
  badge?: ReactNode;
  holder: Holder;
  href?: string;
  /** Stands after the name. */
  icon?: ReactNode;
  isBorderBottom: boolean;
  isWarned: boolean;
  label: string;
  onTap: () => void;
  /**
   * Reaches the list item with the rest of the props. Companies leave it out, and members without
   * a photo pass null, so the two cases stay distinct.
   */
  photoUrl?: string | null;
  place: Place;
}

/** A member or company for administrators: its name, its balances and its plan. */
export function HolderRow({ badge, holder, icon, isWarned, label, place, ...row }: Props) {
  const { colors } = useTheme();
  const { intl } = place;
  const hasPlan = isPlanAssigned(holder);
  return (
    <ListItemButton3Lines
      {...row}
      line1Text={label}
      line2Text={getBalances(place, holder)}
      line3StyleColor={hasPlan ? undefined : colors.yellow}
      line3Text={hasPlan ? getPlanTitle(intl, holder.planTitle) : intl.formatMessage({ defaultMessage: 'No Plan' })}
      renderIconCustom={({ size }) => (
        <>
          {badge}
          {isWarned && <IconWarning size={size} />}
        </>
      )}
      renderLine1Text={
        icon
          ? () => (
              <ListItemTitleRow>
                <ListItemTitleText>{label}</ListItemTitleText>
                {icon}
              </ListItemTitleRow>
            )
          : undefined
      }
    />
  );
}
