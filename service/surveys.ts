/*
 * Offers one fixed survey when the information page opens, and remembers in data.surveysSeen who
 * has had it.
 */
import type { Survey } from '../src/suite/organizations/types';
import { route } from './router';

const survey: Survey = {
  createDate: '2024-03-04T09:00:00.000Z',
  data: { question: 'Did you find what you were looking for?', questionFollowing: 'What was missing?' },
  id: 'information',
  type: 'SURVEY_TYPE_RATING_WITH_FOLLOWING_QUESTION',
};

export const surveyRoutes = [
  /** Everybody is asked once, on the information page. */
  route('GET', '/surveys/v1.0', ({ data, query, user }) => {
    const isDue = query.get('triggerType') === 'SURVEY_ANSWER_TRIGGER_TYPE_INFORMATION_PAGE_OPEN';
    if (!isDue || data.surveysSeen.has(user.id)) return {};
    // Noted when the survey is handed out, not when it is answered, so a person who ignores it
    // isn't asked again.
    data.surveysSeen.add(user.id);
    return { answerId: `answer-of-${user.id}`, survey };
  }),
  route('POST', '/surveys/v1.0/answers/:answerId', () => undefined),
];
