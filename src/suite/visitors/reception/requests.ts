import { agreesWith, toMade } from '@/store/creations/made';
import { plain } from '@/store/request';
import type { User } from '@/suite/people/types';
import { isSameEmail } from '@/utils/checks';
import type { Visit, VisitRequest } from '../types';

interface VisitCode {
  code: string;
  organizationId: string;
}

// Guests share the tablet: nothing of theirs stays in its store.
const passing = {
  method: 'POST',
  body: ({ code, organizationId }: VisitCode) => ({ code, organizationRef: organizationId }),
  answer: ({ visit }: { visit: Visit }) => visit,
} as const;

export const fetchVisitCheckIn = plain({ ...passing, path: '/visits/v1.0/checkin' });
export const fetchVisitCheckOut = plain({ ...passing, path: '/visits/v1.0/checkout' });

const fetchVisitRequestsHere = plain({
  path: '/visit_requests/v1.0/all',
  list: 'visitRequests',
  query: ({ organizationId }: { organizationId: string }) => ({ organizationRef: organizationId }),
  answer: ({ visitRequests }: { visitRequests: VisitRequest[] }) => visitRequests,
});

export const fetchVisitRequestCreate = plain({
  method: 'POST',
  path: '/visit_requests/v1.0',
  body: ({ visitRequest }: { visitRequest: Omit<VisitRequest, 'createDate' | 'id'> }) => ({ visitRequest }),
  answer: ({ visitRequest }: { visitRequest: VisitRequest }) => visitRequest,
  creates: {
    name: 'visitRequest',
    isPassing: true,
    find:
      ({ visitRequest: draft }) =>
      async () => {
        const visitRequests = await fetchVisitRequestsHere({ organizationId: draft.organizationRef });
        const registered = visitRequests.filter(({ visitorEmail }) => isSameEmail(visitorEmail, draft.visitorEmail));
        return toMade(
          registered.filter(agreesWith(draft, 'userRefHost', 'visitorName')),
          (visitRequest) => visitRequest,
        );
      },
  },
});

/** Somebody who can be visited. */
export interface VisitHost extends User {
  companyTitle?: string | null;
}

interface HostSearch {
  organizationId: string;
  searchQueryNext?: string;
  searchValue: string;
}

export const fetchVisitHostsGet = plain({
  path: '/visit_requests/v1.0/hosts',
  list: 'users',
  query: ({ organizationId, searchValue }: HostSearch) => ({ organizationRef: organizationId, searchValue }),
  answer: (page: { searchQueryNext?: string | null; users: VisitHost[] }) => page,
});
