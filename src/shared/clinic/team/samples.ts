import { sampleRoutes } from '@test/routes/samples'
import { medicalTeam } from './feature'

export const samples = sampleRoutes(medicalTeam, {
  MedicalTeamForConversationSpecialty: { specialty: 'psychology' },
  MedicalAdminProfile: { medicalAdminId: 'ma-4' },
})
