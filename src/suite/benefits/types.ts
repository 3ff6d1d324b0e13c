/*
 * Describes benefits, their categories and the applications for them, and maps each benefit action
 * type to what it carries. `Benefit` and `BenefitCategory` build on the catalogue's shared types,
 * so a change to those reaches the benefits too. In `BenefitActions` the first parameter of
 * `Fetched` is what a request was called with and the second is what came back. Entries with one
 * parameter belong to requests that ignore their answer. The keys have to match the strings given
 * to `dispatching` in the requests.
 */
import type { Fetched } from '@/store/actions';
import type { Category, Offer } from '@/suite/catalogue/types';
import type { User } from '@/suite/people/types';

export type BenefitAllowanceType = 'BENEFIT_ALLOWANCE_TYPE_ONCE' | 'BENEFIT_ALLOWANCE_TYPE_UNLIMITED';

/**
 * The members don't share one prefix, so a value can't be put together from a prefix and a suffix.
 */
export type BenefitApplicationType =
  | 'APPLICATION_TYPE_NONE'
  /** In the app. */
  | 'APPLICATION_TYPE_BY_EMAIL'
  | 'BENEFIT_APPLICATION_TYPE_BY_LINK';

export type BenefitApplyButtonType =
  | 'BENEFIT_APPLY_BUTTON_TYPE_APPLY'
  | 'BENEFIT_APPLY_BUTTON_TYPE_BUY'
  | 'BENEFIT_APPLY_BUTTON_TYPE_CONTACT'
  | 'BENEFIT_APPLY_BUTTON_TYPE_GET'
  | 'BENEFIT_APPLY_BUTTON_TYPE_LEARN_MORE';

/** A perk for the people of a network. */
export interface Benefit extends Offer {
  /** How often one member may apply. */
  allowanceType?: BenefitAllowanceType;
  applicationType: BenefitApplicationType;
  applyButtonType?: BenefitApplyButtonType;
  /**
   * May be null or absent, so code that needs a category has to handle a benefit without one.
   */
  benefitCategoryRef?: string | null;
  subtitle?: string | null;
}

/**
 * Neither the id nor the network is part of a draft: a new benefit is tied to its place through
 * `benefitCategoryRef`.
 */
export type BenefitDraft = Omit<Benefit, 'id' | 'networkRef'>;

export type BenefitCategory = Category;

export interface BenefitApplication {
  benefit: Benefit;
  comment?: string | null;
  createDate: string;
  id: string;
  organizationRef: string;
  /**
   * May be missing even though `userRef` is there, so go by `userRef` to tell whose application it
   * is.
   */
  user?: User | null;
  userRef: string;
}

/**
 * Both lists come in one answer, whether benefits are asked for by category or by network.
 */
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
  /**
   * An update carries the whole category, whereas creating one takes just its network and title.
   */
  FETCH_BENEFIT_CATEGORY_UPDATE_SUCCESS: Fetched<
    { benefitCategory: BenefitCategory; benefitCategoryId: string },
    { benefitCategory: BenefitCategory }
  >;
  FETCH_BENEFIT_CREATE_SUCCESS: Fetched<{ benefit: BenefitDraft }, { benefit: Benefit }>;
  FETCH_BENEFIT_DELETE_SUCCESS: Fetched<{ benefitId: string }>;
  /**
   * The category may come along with its benefit, but it can also be null or left out.
   */
  FETCH_BENEFIT_GET_SUCCESS: Fetched<
    { benefitId: string },
    { benefit: Benefit; benefitCategory?: BenefitCategory | null }
  >;
  FETCH_BENEFIT_UPDATE_SUCCESS: Fetched<{ benefit: Benefit; benefitId: string }, { benefit: Benefit }>;
}
