import type { Fetched } from '../../store/actions';
import type { VisibilityType } from '../organizations/types';

export type BenefitAllowanceType = 'BENEFIT_ALLOWANCE_TYPE_ONCE' | 'BENEFIT_ALLOWANCE_TYPE_UNLIMITED';

export type BenefitApplicationType =
  'APPLICATION_TYPE_BY_EMAIL' | 'APPLICATION_TYPE_NONE' | 'BENEFIT_APPLICATION_TYPE_BY_LINK';

export type BenefitApplyButtonType =
  | 'BENEFIT_APPLY_BUTTON_TYPE_APPLY'
  | 'BENEFIT_APPLY_BUTTON_TYPE_BUY'
  | 'BENEFIT_APPLY_BUTTON_TYPE_CONTACT'
  | 'BENEFIT_APPLY_BUTTON_TYPE_GET'
  | 'BENEFIT_APPLY_BUTTON_TYPE_LEARN_MORE';

/** An offer to the people of a network. */
export interface Benefit {
  /** How often one member may apply. */
  allowanceType: BenefitAllowanceType;
  applicationLink?: string | null;
  applicationType: BenefitApplicationType;
  applyButtonType: BenefitApplyButtonType;
  benefitCategoryRef?: string | null;
  confirmationEmailEnabled?: boolean;
  coverUrl?: string | null;
  createDate?: string;
  description?: string | null;
  emailOrganization?: string | null;
  emailProvider?: string | null;
  id: string;
  /** The key of a photo that was just uploaded. */
  imageKey?: string | null;
  isFeatured?: boolean;
  isPrivate?: boolean;
  /** The language of the texts. */
  locale?: string | null;
  networkRef: string;
  /** The locations that a private benefit is for. */
  organizationIds?: string[] | null;
  subtitle?: string | null;
  templateEmail?: string | null;
  title: string;
  updateDate?: string;
  visibilityType?: VisibilityType;
}

export type BenefitDraft = Omit<Benefit, 'id' | 'networkRef'>;

export interface BenefitCategory {
  createDate?: string;
  id: string;
  networkRef: string;
  title: string;
}

interface BenefitLists {
  benefitCategories: BenefitCategory[];
  benefits: Benefit[];
}

export interface BenefitActions {
  FETCH_BENEFITS_IN_CATEGORY_GET_SUCCESS: Fetched<{ benefitCategoryRef: string }, BenefitLists>;
  FETCH_BENEFITS_IN_NETWORK_GET_SUCCESS: Fetched<{ networkRef: string }, BenefitLists>;
  FETCH_BENEFIT_APPLY_SUCCESS: Fetched<{
    benefitId: string;
    userBenefitApplication: { comment: string; organizationRef: string };
  }>;
  FETCH_BENEFIT_CATEGORIES_GET_SUCCESS: Fetched<{ networkRef: string }, { benefitCategories: BenefitCategory[] }>;
  FETCH_BENEFIT_CATEGORY_CREATE_SUCCESS: Fetched<
    { benefitCategory: Pick<BenefitCategory, 'networkRef' | 'title'> },
    { benefitCategory: BenefitCategory }
  >;
  FETCH_BENEFIT_CATEGORY_DELETE_SUCCESS: Fetched<{ benefitCategoryId: string }>;
  FETCH_BENEFIT_CATEGORY_GET_SUCCESS: Fetched<{ benefitCategoryId: string }, { benefitCategory: BenefitCategory }>;
  FETCH_BENEFIT_CATEGORY_UPDATE_SUCCESS: Fetched<
    { benefitCategory: BenefitCategory; benefitCategoryId: string },
    { benefitCategory: BenefitCategory }
  >;
  FETCH_BENEFIT_CREATE_SUCCESS: Fetched<{ benefit: BenefitDraft }, { benefit: Benefit }>;
  FETCH_BENEFIT_DELETE_SUCCESS: Fetched<{ benefitId: string }>;
  FETCH_BENEFIT_GET_SUCCESS: Fetched<
    { benefitId: string },
    { benefit: Benefit; benefitCategory?: BenefitCategory | null }
  >;
  FETCH_BENEFIT_UPDATE_SUCCESS: Fetched<{ benefit: Benefit; benefitId: string }, { benefit: Benefit }>;
}
