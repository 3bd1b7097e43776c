import { memberFlags } from '../common/memberFlags'

export const beFlags = memberFlags('be', {
  meditationAndBreathingExercises: true,
  allowEditMutuality: true,
  beneficiaryPrivacySetting: true,
  unblockHospitalization: true,
  reimbursementRequestCommentFromUser: true,
  quoteRequest: false,
})
