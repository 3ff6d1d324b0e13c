import type { VisibilityType } from '@/suite/organizations/types';

/** What benefits and products have in common: they belong to a network, and its locations show them. */
export interface Offer {
  applicationLink?: string | null;
  confirmationEmailEnabled?: boolean;
  coverUrl?: string | null;
  createDate?: string;
  description?: string | null;
  emailOrganization?: string | null;
  emailProvider?: string | null;
  id: string;
  /** The key of the stored cover. */
  imageKey?: string | null;
  /** Shown at the top of the main page. */
  isFeatured?: boolean;
  /** Only for the locations in `organizationIds`. */
  isPrivate?: boolean;
  /** The language of the texts. */
  locale?: string | null;
  networkRef: string;
  organizationIds?: string[] | null;
  templateEmail?: string | null;
  title: string;
  updateDate?: string;
  visibilityType?: VisibilityType;
}

export interface Category {
  createDate?: string;
  id: string;
  networkRef: string;
  title: string;
}
