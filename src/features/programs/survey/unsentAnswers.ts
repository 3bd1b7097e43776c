/** Notes, by the survey, the answers that the server doesn’t have yet: the app may be closed before the connection is back. */
export const UNSENT_ANSWERS = 'surveyAnswers'
