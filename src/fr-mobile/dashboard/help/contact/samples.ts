import { sampleRoutes } from '@test/routes/samples'
import { contact } from './feature'

export const samples = sampleRoutes(contact, {
  CallCareForm: {
    careContext: { user_id: 101 },
    userId: '101',
    eligibilityReasons: ['reimbursement', 'other'],
    hasUserHotlineAccess: true,
    hotlinePhoneNumber: '01 99 00 12 34',
  },
  CallbackSuccessView: { userId: 101 },
  ContactKivoScreen: { entryPoint: 'help_center' },
})
