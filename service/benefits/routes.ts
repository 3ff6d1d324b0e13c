/*
 * Answers requests about benefits and the applications for them. The shared catalogue routes serve
 * the benefits and their categories by way of the getters given here, and three more routes let
 * people apply and look applications up. These share the benefitApplications list, which is kept
 * newest first.
 */
import { randomUUID } from 'node:crypto';
import type { Benefit } from '@/suite/benefits/types';
import { allowFeature } from '../account/visibility';
import { createCatalogueRoutes } from '../catalogue/routes';
import type { Data } from '../data';
import { findById, getPage } from '../lists';
import { allow, allowOwn } from '../rights';
import { Refusal, route } from '../router';

/**
 * Serves both the check for a second application and the person's own list, so the two agree on
 * what counts as having applied.
 */
const getApplications = (data: Data, benefitId: string, userId: string) =>
  data.benefitApplications.filter(({ benefit, userRef }) => benefit.id === benefitId && userRef === userId);

export const benefitRoutes = [
  ...createCatalogueRoutes<Benefit>({
    getCategories: ({ benefitCategories }) => benefitCategories,
    getCategoryRef: ({ benefitCategoryRef }) => benefitCategoryRef,
    getOffers: ({ benefits }) => benefits,
    getSubject: (id) => ({ benefitRef: id, type: 'NOTIFICATION_TYPE_BENEFIT' }),
    missing: 'EXCEPTION_BENEFIT_NOT_FOUND',
    name: 'benefit',
  }),
  route('POST', '/benefits/v1.0/:benefitId/apply', ({ body, data, params, user }) => {
    const benefit = findById(data.benefits, params.benefitId, 'EXCEPTION_BENEFIT_NOT_FOUND');
    const { comment, organizationRef } = body<{
      userBenefitApplication: { comment: string; organizationRef: string };
    }>().userBenefitApplication;
    allowFeature(data, user, organizationRef, 'benefits');
    // Counts over all organizations: whoever applied at one location can't apply for a once-only
    // benefit at another. Other allowance types may be applied for again and again.
    if (benefit.allowanceType === 'BENEFIT_ALLOWANCE_TYPE_ONCE' && getApplications(data, benefit.id, user.id).length) {
      throw new Refusal('EXCEPTION_BENEFIT_ALREADY_APPLIED');
    }
    const createDate = new Date().toISOString();
    // Put in front, so that the lists, which filter without sorting, show the latest first.
    data.benefitApplications.unshift({
      benefit,
      comment,
      createDate,
      id: randomUUID(),
      organizationRef,
      user,
      userRef: user.id,
    });
  }),
  route('GET', '/benefits/v1.0/:benefitId/applications/:userId', ({ data, params, user }) => {
    // The id in the path has to be the caller's own; even an administrator can't read somebody
    // else's here.
    allow(params.userId === user.id);
    return { benefitApplications: getApplications(data, params.benefitId, user.id) };
  }),
  route('GET', '/benefit_applications/v1.0', ({ data, query, user }) => {
    const userRef = query.get('userRef');
    allowOwn(data, user, { organizationRef: query.get('organizationRef'), userRef });
    // Without a userRef come the applications of the whole organization, with one only that
    // person's. The filter runs before the paging, so pages hold matches alone.
    const { items, searchQueryNext } = getPage(
      data.benefitApplications.filter(
        (application) =>
          application.organizationRef === query.get('organizationRef') && (!userRef || application.userRef === userRef),
      ),
      query,
    );
    return { benefitApplications: items, searchQueryNext };
  }),
];
