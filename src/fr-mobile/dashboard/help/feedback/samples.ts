import { sampleRoutes } from '@test/routes/samples'
import { feedback } from './feature'

export const samples = sampleRoutes(feedback, {
  LeaveComment: { userFeedbackId: 1, rating: 0, backButtonLabel: 'Retour' },
})
