import type { Fetched } from '@/store/actions';
import type { Notification } from '@/suite/notifications/types';
import type { User } from '@/suite/people/types';

interface Visitor {
  visitorEmail: string;
  visitorName: string;
  visitorPhoneNumber?: string | null;
  visitorSurname?: string | null;
}

export interface Visit extends Visitor {
  checkInDate?: string | null;
  checkOutDate?: string | null;
  /** What the visitor types to check in. */
  code: string;
  comment?: string | null;
  createDate: string;
  date: string;
  id: string;
  organizationRef: string;
  userRefHost: string;
  userRefVisitor?: string | null;
  /** The request that it came from, unless a host registered it. */
  visitRequestRef?: string | null;
}

/** A visit as its host registers it. */
export interface VisitDraft extends Visitor {
  comment: string;
  date: string;
  organizationRef: string;
}

/** What somebody without an invitation leaves at the reception for their host. */
export interface VisitRequest extends Visitor {
  createDate: string;
  id: string;
  organizationRef: string;
  userRefHost: string;
}

interface Hosted {
  organizationId: string;
  userRef: string;
}

interface Paged {
  organizationId: string;
  /** Set on every page but the first. */
  searchQueryNext?: string;
}

export interface VisitorActions {
  FETCH_VISITS_ALL_GET_SUCCESS: Fetched<Paged, { searchQueryNext?: string; visits: Visit[] }>;
  FETCH_VISITS_GET_SUCCESS: Fetched<Hosted, { visits: Visit[] }>;
  FETCH_VISIT_CANCEL_SUCCESS: Fetched<{ visitId: string }>;
  FETCH_VISIT_CREATE_SUCCESS: Fetched<{ visit: VisitDraft }, { visit: Visit }>;
  FETCH_VISIT_GET_SUCCESS: Fetched<{ visitId: string }, { user?: User; visit: Visit }>;
  FETCH_VISIT_REQUESTS_ALL_GET_SUCCESS: Fetched<Paged, { searchQueryNext?: string; visitRequests: VisitRequest[] }>;
  FETCH_VISIT_REQUESTS_GET_SUCCESS: Fetched<Hosted, { notifications?: Notification[]; visitRequests: VisitRequest[] }>;
  FETCH_VISIT_REQUEST_APPROVE_SUCCESS: Fetched<{ visitRequestId: string }, { visit: Visit }>;
  FETCH_VISIT_REQUEST_GET_SUCCESS: Fetched<
    { visitRequestId: string },
    { notification?: Notification; user?: User; visitRequest: VisitRequest }
  >;
  FETCH_VISIT_REQUEST_REJECT_SUCCESS: Fetched<{ visitRequestId: string }>;
  FETCH_VISIT_UPDATE_SUCCESS: Fetched<{ visit: Visit; visitId: string }, { visit: Visit }>;
  VISIT_REQUEST_REMOVE: { visitRequestId: string };
}
