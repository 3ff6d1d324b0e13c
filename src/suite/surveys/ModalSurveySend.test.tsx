/*
 * Runs the survey modal through real screens and checks the bodies that it posts. Each test opens
 * a survey, starts to spy on `fetch`, answers like a person would, and waits for the thanks before
 * it compares what was sent. The spy has to come after the screen is drawn, so that earlier
 * requests aren't counted.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '@/test/renderScreen';
import type { Survey } from './types';

const data: Survey['data'] = {
  options: [
    { key: 'a', value: 'Coffee' },
    { key: 'b', value: 'Light' },
  ],
  question: 'What do you like?',
};

/** The app never gets an answer back: what was sent is all there is to see of it. */
function spyOnAnswers() {
  // The bodies are parsed only when the returned function is called. A recorded request without a
  // body would make `JSON.parse` throw.
  const fetch = jest.spyOn(globalThis, 'fetch');
  return () => fetch.mock.calls.map(([, init]) => JSON.parse(String(init?.body)).answerData);
}

async function openSurvey(type: string) {
  await renderScreen('ModalSurveySend', { answerId: 'answer', survey: { data, id: 'survey', type } }, { as: 'leo' });
  return spyOnAnswers();
}

const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const thanks = () => screen.findByText('Thank you for your feedback!');

afterEach(() => jest.useRealTimers());

test('options are sent in the order in which they were ticked', async () => {
  const getSent = await openSurvey('SURVEY_TYPE_CHECKBOX');
  // The keys go from a to a, b, then to b when Coffee is unticked, and to b, a when it is ticked
  // again.
  for (const name of ['Coffee', 'Light', 'Coffee', 'Coffee']) fireEvent.press(screen.getByRole('checkbox', { name }));
  tap('Submit');
  await thanks();
  expect(getSent()).toEqual([{ answer: ['b', 'a'] }]);
  expect(screen.queryByText('What do you like?')).toBeNull();
});

test('whoever comes again and stays on the page is asked; a rating is sent at once, and again with what follows it', async () => {
  // However long the page takes to draw, it asks only after the first visit below.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  const { fetchFromService } = await renderScreen(
    'PageOrganizationInformationMain',
    { organizationId: 'old-brewery' },
    { as: 'leo' },
  );
  // The service asks nobody at their first visit.
  await fetchFromService('/surveys/v1.0?triggerType=SURVEY_ANSWER_TRIGGER_TYPE_INFORMATION_PAGE_OPEN');
  await screen.findByText('Did you find what you were looking for?');
  const getSent = spyOnAnswers();
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: '4' }));
  tap('Next');
  expect(screen.getByText('What was missing?')).toBeVisible();
  fireEvent.changeText(screen.getByLabelText('Answer'), 'The way to the roof');
  tap('Submit');
  await thanks();
  // Next posts the rating alone, and Submit posts it again together with the text.
  expect(getSent()).toEqual([{ answer: 4 }, { answer: 4, answerFollowing: 'The way to the roof' }]);
});

test('an answer that can’t be sent stays, to be sent again', async () => {
  const getSent = await openSurvey('SURVEY_TYPE_OPEN_QUESTION');
  fireEvent.changeText(screen.getByLabelText('Answer'), '  ');
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Answer'), ' Light ');
  // Works because `spyOnAnswers` has made `fetch` a mock. The refused call is recorded too, hence
  // two equal answers below, with their spaces kept.
  jest.mocked(fetch).mockRejectedValueOnce(new Error());
  tap('Submit');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled());
  tap('Submit');
  await thanks();
  expect(getSent()).toEqual([{ answer: ' Light ' }, { answer: ' Light ' }]);
});
