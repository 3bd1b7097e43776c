import { sampleRoutes } from '@test/routes/samples'
import { teletransmission } from './feature'

export const samples = sampleRoutes(teletransmission, {
  TeletransmissionHelp: { insuranceProfileId: 201 },
})
