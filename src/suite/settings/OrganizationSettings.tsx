import type { ReactNode } from 'react';
import { PageBodyKeyboardAwareSafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { useAutosave } from '@/components/helpers/useAutosave';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchOrganizationRefresh, fetchOrganizationUpdate } from '@/suite/organizations/requests';
import { getNetworkId } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getUserRef } from '@/suite/people/selectors';
import { fillChoices } from '@/utils/changes';

/** A location's record, whose fields save themselves. */
export type Settings = ReturnType<typeof useAutosave<Organization>>;

interface Props {
  children: (settings: Settings) => ReactNode;
  /** What the page shows where the record holds nothing. It is saved with whatever is changed next. */
  defaults?: Partial<Organization>;
  organizationId: string;
}

/** The frame of every page on which administrators set up their location. */
export function OrganizationSettings({ children, defaults, organizationId }: Props) {
  const networkRef = useAppSelector(getNetworkId);
  const userRef = useAppSelector(getUserRef);
  useRequest(fetchOrganizationRefresh, { networkRef, organizationId, userRef });
  const dispatch = useAppDispatch();
  const organization = useOrganization(organizationId);
  const settings = useAutosave(fillChoices(organization, { after: {}, before: {}, defaults }), (after) =>
    dispatch(fetchOrganizationUpdate({ edit: { after, before: {}, defaults }, organizationId })),
  );
  return <PageBodyKeyboardAwareSafeAreaScrollView>{children(settings)}</PageBodyKeyboardAwareSafeAreaScrollView>;
}
