import { createTestApi } from '@test/api'
import { sampleRoutes } from '@test/routes/samples'
import { directBilling } from './feature'

/** No sample member has such a contract yet. */
async function newContract() {
  const { id } = await createTestApi().post<{ id: number }>('/policy_direct_billing_contracts', {
    policy_id: 472,
  })
  return { contractType: 'policy_direct_billing', contractId: id } as const
}

export const samples = sampleRoutes(
  directBilling,
  { DirectBillingFirstPaymentSuccess: newContract, CardHealthPaymentSuccessful: newContract },
  { member: 171 },
)
