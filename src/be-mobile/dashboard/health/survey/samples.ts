/*
 * Supplies the parameters with which the survey's route can be opened as a sample.
 */
import { sampleRoutes } from '@test/routes/samples'
import { interestsSurvey } from './feature'

export const samples = sampleRoutes(interestsSurvey, { HealthInterestsSurvey: { healthInterest: 'stress' } })
