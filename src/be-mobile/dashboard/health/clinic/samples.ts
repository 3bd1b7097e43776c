import { sampleRoutes } from '@test/routes/samples'
import { clinicStack } from './feature'

export const samples = sampleRoutes(clinicStack, { MedicalConversation: { specialty: 'general_medicine' } })
