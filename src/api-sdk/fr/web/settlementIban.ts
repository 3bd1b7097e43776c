// Taking back the account that a relative is reimbursed on: only members' web pages do it. The app changes it
// (beneficiary/settlementIban.ts).
import { convertObjectKeysToSnakeCase, mutation, url, type Id } from '../../core'
import { IbanType } from '../enums/payments'
import { QueryKeyTag } from '../keys'
import { beneficiarySyncAction } from '../store/beneficiaries'
import { selectedBeneficiarySyncAction } from '../store/memberResources'

interface BeneficiaryIban {
  beneficiaryId: Id
  beneficiaryUserId: Id
  iban: string
}

export const useDeleteSettlementIbanForBeneficiaryMutation = mutation({
  async send({ beneficiaryId, beneficiaryUserId, iban }: BeneficiaryIban, { api, dispatch }) {
    await api.del(url`/users/${beneficiaryUserId}/settlement_iban`, { type: IbanType.Settlement, iban })
    const path = url<object>`/enrollments/${beneficiaryId}`
    const enrollment = convertObjectKeysToSnakeCase<object>(
      await api.get(path, ['insurance_profile.user.current_settlement_iban']),
    )
    dispatch(beneficiarySyncAction(enrollment))
    dispatch(selectedBeneficiarySyncAction(enrollment))
  },
  refresh: () => [[QueryKeyTag.InsuranceApi]],
})
