/** Notes, by the survey, the answers that are on their way: the app may be closed before the connection is back. */
export const UNSENT_ANSWERS = 'surveyAnswers'
