export const createSurveyData = () => ({
  /** How often a person has come to each moment that raises a survey. */
  surveyMoments: new Map<string, number>(),
});
