import { aCareEvent } from '@test/frClaims'
import { sampleRoutes } from '@test/routes/samples'
import { careVisit } from './feature'

export const samples = sampleRoutes(careVisit, {
  CareVisitDetail: {
    careEvents: [aCareEvent({ id: 9014 }), aCareEvent({ id: 9015 })],
    label: 'Pharmacie',
    emoji: '💊',
  },
})
