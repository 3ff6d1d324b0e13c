/*
 * Provides the benefits, categories and applications that the service starts with. The functions
 * build new lists at each call, so one service's new applications don't turn up in another's.
 * createBenefitData makes the benefits first and passes them on, because an application carries
 * its benefit as an object and not just its id.
 */
import type { Benefit, BenefitApplication, BenefitCategory } from '@/suite/benefits/types';
import type { User } from '@/suite/people/types';
import whiteLabel from '../../config/white-label.json';
import { hourMsec } from '../time';

/** Whether the locations offer it, and who sees it there. */
export const benefitFeatures = { benefitsEnabled: true, benefitsVisibilityType: 'members' } as const;

/**
 * Categories and benefits carry the same network, the one that the app is configured for.
 */
const { networkId: networkRef } = whiteLabel.config;
/**
 * A fixed date, unlike those of the applications, which move along with the start of the service.
 */
const createDate = '2024-03-04T09:00:00.000Z';

/**
 * The ids are what the benefits name in benefitCategoryRef, so a change here has to be made there
 * too.
 */
const createCategories = (): BenefitCategory[] =>
  [
    ['neighbours', 'Around the Corner'],
    ['tools', 'For Your Work'],
  ].map(([id = '', title = '']) => ({ createDate, id, networkRef, title }));

/**
 * What most benefits share. It is spread first in each of them, so that a field written after it
 * wins, such as the category or the allowance type. With satisfies the literal types stay narrow
 * while the fields are still checked against Benefit.
 */
const common = {
  allowanceType: 'BENEFIT_ALLOWANCE_TYPE_UNLIMITED',
  applicationType: 'APPLICATION_TYPE_BY_EMAIL',
  applyButtonType: 'BENEFIT_APPLY_BUTTON_TYPE_APPLY',
  benefitCategoryRef: 'neighbours',
  createDate,
  isFeatured: false,
  isPrivate: false,
  locale: 'en',
  networkRef,
  organizationIds: [],
  updateDate: createDate,
  visibilityType: 'public',
} satisfies Partial<Benefit>;

/**
 * The allowance type of the first one makes the apply route refuse a second application by the
 * same person, and the sample applications count for that too. The others may be applied for
 * repeatedly.
 */
const createBenefits = (): Benefit[] => [
  {
    ...common,
    allowanceType: 'BENEFIT_ALLOWANCE_TYPE_ONCE',
    confirmationEmailEnabled: true,
    coverUrl: '/storage/climbing.png',
    description:
      'The Boulder Hall is two streets from the Old Brewery and opens at seven. Members of Fernhill climb for **€6.50 instead of €13.00**.\n\n- Every day until five, and all day on Sundays\n- Shoes and chalk are included\n- Bring a friend: the same price for two\n\nWe send you a code by email. Show it at the desk.',
    id: 'climbing',
    isFeatured: true,
    subtitle: 'The Boulder Hall, two streets away',
    title: 'Climb at Half Price',
  },
  {
    ...common,
    coverUrl: '/storage/yoga.png',
    description:
      'Mats, tea and forty quiet minutes before the day begins, on Tuesdays and Thursdays at half past seven.',
    id: 'yoga',
    subtitle: 'Tuesdays and Thursdays, the first class is free',
    title: 'Morning Yoga',
  },
  {
    ...common,
    applicationLink: 'fernhill.example/print',
    applicationType: 'BENEFIT_APPLICATION_TYPE_BY_LINK',
    applyButtonType: 'BENEFIT_APPLY_BUTTON_TYPE_GET',
    benefitCategoryRef: 'tools',
    description:
      'The print shop in the yard prints cards and posters for members at cost. Files that come before ten are ready at four.',
    id: 'print-shop',
    subtitle: 'Cards and posters at cost',
    title: 'Print Shop',
  },
  {
    ...common,
    applicationType: 'APPLICATION_TYPE_NONE',
    benefitCategoryRef: 'tools',
    description: 'On every first Monday a lawyer sits at the long table and answers short questions. Just sit down.',
    id: 'legal-hour',
    subtitle: 'Short questions, every first Monday',
    title: 'Legal Hour',
    visibilityType: 'members',
  },
];

/** The latest first: so many hours ago, whose and for what it was, and what they wrote. */
const applications: [hoursAgo: number, userRef: string, benefitId: string, comment: string][] = [
  [5, 'jonas', 'climbing', 'I would like to come on Sunday, and bring my sister.'],
  [29, 'elif', 'yoga', ''],
  [98, 'amir', 'climbing', 'Do you also have shoes in 47?'],
];

/**
 * The time is reckoned back from now: 29 hours at a start on Wednesday noon give Tuesday at seven
 * in the morning. A row whose benefit doesn't exist yields nothing, while an unknown person leaves
 * user undefined. The id joins person and benefit, so a pair may stand in the table only once.
 */
const createApplications = (now: Date, users: User[], benefits: Benefit[]): BenefitApplication[] =>
  applications.flatMap(([hoursAgo, userRef, benefitId, comment]) =>
    benefits
      .filter(({ id }) => id === benefitId)
      .map((benefit) => ({
        benefit,
        comment,
        createDate: new Date(now.getTime() - hoursAgo * hourMsec).toISOString(),
        id: `${userRef}-${benefitId}`,
        organizationRef: 'old-brewery',
        user: users.find(({ id }) => id === userRef),
        userRef,
      })),
  );

/**
 * The applications get the very benefits that are returned, so a benefit changed in place later
 * changes in its applications as well.
 */
export function createBenefitData(now: Date, users: User[]) {
  const benefits = createBenefits();
  return {
    benefitApplications: createApplications(now, users, benefits),
    benefitCategories: createCategories(),
    benefits,
  };
}
