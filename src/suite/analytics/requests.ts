/*
 * Asks the analytics service for a location's figures, either the headline ones or those of one
 * area. Both requests turn `organizationId` into the query through the same helper.
 */
import { plain } from '@/store/request';
import type { Area, AreaFigures, HeadlineFigures } from './types';

/**
 * The service's query says `organizationRef` where callers say `organizationId`. Only that field
 * is picked, so `area` stays out of the query.
 */
const ofOrganization = ({ organizationId }: { organizationId: string }) => ({ organizationRef: organizationId });

export const fetchAnalyticsGet = plain({
  path: '/analytics/v1.0',
  query: ofOrganization,
  answer: (figures: HeadlineFigures) => figures,
});

/**
 * One request covers every area, so the answer is left `unknown` here and gets its type in
 * `fetchAnalyticsAreaGet`.
 */
const fetchArea = plain({
  path: '/analytics/v1.0/:area',
  query: ofOrganization,
  answer: (figures: unknown) => figures,
});

/**
 * Ties the answer's type to the area asked for: 'bills' gives `AreaFigures['bills']`. The cast
 * checks nothing at run time, so `AreaFigures` has to be kept in step with the service by hand.
 */
export const fetchAnalyticsAreaGet = <Name extends Area>(args: { area: Name; organizationId: string }) =>
  fetchArea(args) as Promise<AreaFigures[Name]>;
