import { sampleRoutes } from '@test/routes/samples'
import { survey } from './feature'

export const samples = sampleRoutes(survey, {
  NPSSurveyModal: { npsRequest: { id: 7, segment: 'beneficiaries', token: 'n' } },
})
