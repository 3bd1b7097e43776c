/*
 * Sample route parameters with which tests can open post-care screens.
 */
import { sampleRoutes } from '@test/routes/samples'
import { postCare } from './feature'

export const samples = sampleRoutes(postCare, {
  CareTypesNotCovered: { careHubTitle: 'Dentaire' },
})
