// Taking back the account that a relative is reimbursed on: only members' web pages do it. The app changes it
// (beneficiary/settlementIban.ts).
import { mutation, url } from '../../core'
import { deleteOnce } from '../../core/deleteOnce'
import { syncBeneficiary, type BeneficiaryIban } from '../beneficiary/settlementIban'
import { IbanType } from '../enums/payments'

export const useDeleteSettlementIbanForBeneficiaryMutation = mutation({
  ifLost: 'settled',
  async send({ beneficiaryId, beneficiaryUserId, iban }: BeneficiaryIban, tools) {
    const account = { type: IbanType.Settlement, iban }
    await deleteOnce(tools, url`/users/${beneficiaryUserId}/settlement_iban`, account)
    await syncBeneficiary(beneficiaryId, ['insurance_profile.user.current_settlement_iban'], tools)
  },
  // Besides the family: the alert about an invalid account, and the member's own banking page.
  refresh: 'all',
  waits: true,
})
