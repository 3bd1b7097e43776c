/*
 * Gives the rating feature's survey route sample parameters: a physiotherapy conversation rated 3.
 */
import { sampleRoutes } from '@test/routes/samples'
import { conversationRating } from './feature'

export const samples = sampleRoutes(conversationRating, {
  ClinicChatSurveyNavigator: {
    medicalConversationId: 'mc-2',
    medicalConversationPartId: 'p-6',
    rating: 3,
    specialty: 'physiotherapy',
  },
})
