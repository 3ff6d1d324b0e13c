/*
 * Picks a survey by the moment that the client reports and hands it out when a person reaches that
 * moment for the second time. The counts live in data.surveyMoments between requests, while
 * answers are accepted without being stored.
 */
import type { Survey } from '@/suite/surveys/types';
import { route } from '../router';

const createDate = '2024-03-04T09:00:00.000Z';

/** What each of these moments raises. Nobody is asked before they know their way: it is the second time that counts. */
const surveys: Record<string, Survey> = {
  SURVEY_ANSWER_TRIGGER_TYPE_BENEFIT_APPLY_SUCCESS: {
    createDate,
    data: {
      options: [
        { key: 'price', value: 'It saves money' },
        { key: 'place', value: 'It is close by' },
        { key: 'friends', value: 'Somebody told me of it' },
      ],
      question: 'Why did you choose this benefit?',
    },
    id: 'benefit',
    type: 'SURVEY_TYPE_CHECKBOX',
  },
  SURVEY_ANSWER_TRIGGER_TYPE_EVENT_JOIN_SUCCESS: {
    createDate,
    data: {
      options: [
        { key: 'stream', value: 'From the stream' },
        { key: 'friends', value: 'From other members' },
        { key: 'home', value: 'From the home page' },
      ],
      question: 'How did you hear of this event?',
      questionFollowing: 'Which event would you like to see next?',
    },
    id: 'event',
    type: 'SURVEY_TYPE_RADIO_BUTTON_WITH_FOLLOWING_QUESTION',
  },
  SURVEY_ANSWER_TRIGGER_TYPE_INFORMATION_PAGE_OPEN: {
    createDate,
    data: { question: 'Did you find what you were looking for?', questionFollowing: 'What was missing?' },
    id: 'information',
    type: 'SURVEY_TYPE_RATING_WITH_FOLLOWING_QUESTION',
  },
  SURVEY_ANSWER_TRIGGER_TYPE_SERVICE_APPLY_SUCCESS: {
    createDate,
    data: { question: 'What else should our shop have?' },
    id: 'service',
    type: 'SURVEY_TYPE_OPEN_QUESTION',
  },
};

export const surveyRoutes = [
  route('GET', '/surveys/v1.0', ({ data, query, user }) => {
    // A moment without a survey gets an empty answer and is not counted.
    const survey = surveys[query.get('triggerType') ?? ''];
    if (!survey) return {};
    // Serves as the key of the count too, so each person has a separate count for each survey.
    const answerId = `${survey.id}-${user.id}`;
    const times = (data.surveyMoments.get(answerId) ?? 0) + 1;
    data.surveyMoments.set(answerId, times);
    // The first time gives 1 and no survey, the second gives 2 and the survey, and from 3 on
    // nothing comes again, whether or not it was answered.
    return times === 2 ? { answerId, survey } : {};
  }),
  route('POST', '/surveys/v1.0/answers/:answerId', () => undefined),
];
