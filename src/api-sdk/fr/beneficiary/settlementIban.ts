// The settlement IBAN is the account that a person's reimbursements go to.
import {
  convertObjectKeysToSnakeCase,
  mutation,
  orFalse,
  orNull,
  query,
  url,
  type Id,
  type Tools,
} from '../../core'
import { IbanType } from '../enums/payments'
import type { User } from '../records/user'
import { beneficiarySyncAction, selectedBeneficiarySyncAction } from '../store/beneficiaries'
import { keepCopy } from '../store/keepCopy'

export const useCurrentSettlementIbanQuery = query((userId: Id) => ({
  key: [{ userId }, 'currentSettlementIban'],
  get: url<Pick<User, 'id' | 'currentSettlementIban'>>`/users/${userId}`,
  expands: ['current_settlement_iban'],
  shape: { id: 'number', 'currentSettlementIban?': { iban: 'string' } },
  pick: (user) => user.currentSettlementIban,
  pickedShape: orNull({ iban: 'string' }),
}))

export const useSetSettlementIbanMutation = mutation({
  ifLost: 'again',
  inTurn: 'settlement-iban',
  send: ({ userId, iban }: { userId: Id; iban: string }, { api }) =>
    api.post(url`/ibans/${userId}/set_user_iban`, { iban, type: IbanType.Settlement }),
  refresh: 'all',
  waits: true,
})

export interface BeneficiaryIban {
  beneficiaryId: Id
  beneficiaryUserId: Id
  iban: string
}

/** Refreshes both copies that the store keeps of a relative who is edited: in the family's list, and as the chosen one. */
export const syncBeneficiary = (beneficiaryId: Id, expands: string[], { api, dispatch }: Tools) =>
  keepCopy(
    api.get(url<object>`/enrollments/${beneficiaryId}`, expands).then((answer) => {
      const enrollment = convertObjectKeysToSnakeCase<object>(answer)
      dispatch(beneficiarySyncAction(enrollment))
      dispatch(selectedBeneficiarySyncAction(enrollment))
    }),
  )

export const useUpdateSettlementIbanForBeneficiaryMutation = mutation({
  ifLost: 'again',
  inTurn: 'settlement-iban',
  async send({ beneficiaryId, beneficiaryUserId, iban }: BeneficiaryIban, tools) {
    await tools.api.post(url`/ibans/${beneficiaryUserId}/set_user_iban`, { iban, type: IbanType.Settlement })
    const expands = [
      'insurance_profile.user.current_settlement_iban',
      'insurance_profile.current_attestation.created_at',
      'insurance_profile.internalised_teletransmission_statuses_by_ssn',
    ]
    await syncBeneficiary(beneficiaryId, expands, tools)
  },
  // Besides the family: the alert about an invalid account, and the member's own banking page.
  refresh: 'all',
  waits: true,
})

export const useIsUserAllowedToEditUserSettlementIbanQuery = query((userId: Id, ibanUserId: Id) => ({
  key: [{ userId }, 'isUserAllowedToEditUserSettlementIban', { ibanUserId }],
  get: url<boolean>`/users/${userId}/is_user_allowed_to_edit_user_settlement_iban/${ibanUserId}`,
  shape: 'boolean',
}))

interface FamilyIbans {
  /** By the beneficiary's id. */
  beneficiariesCurrentSettlementIban: Partial<Record<Id, { isSuspectedInvalid: boolean }>>
}

export const useBeneficiariesCurrentSettlementIban = query((userId: Id) => ({
  key: ['useBeneficiariesCurrentSettlementIban', { userId }],
  get: url<FamilyIbans>`/users/${userId}/beneficiaries_current_settlement_iban`,
  shape: { beneficiariesCurrentSettlementIban: { '*': orNull({ isSuspectedInvalid: orFalse }) } },
}))
