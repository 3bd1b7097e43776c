import { sampleRoutes } from '@test/routes/samples'
import { repayment } from './feature'

export const samples = sampleRoutes(repayment, { OverpaymentDetails: { userId: 2102 } })
