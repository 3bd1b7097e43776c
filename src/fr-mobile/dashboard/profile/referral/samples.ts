import { sampleRoutes } from '@test/routes/samples'
import { referral } from './feature'

export const samples = sampleRoutes(referral, { ReferralLevelInfo: { level: 2 } })
