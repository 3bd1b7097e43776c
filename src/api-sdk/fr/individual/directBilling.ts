import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'
import type { ContractPaymentMethod } from '../enums/payments'

export interface DirectBillingSettings {
  /** The employee is billed for their family, not the company. */
  contractIsDirectBilling: boolean
  directBillingContract: { id: number; isSigned: boolean } | null
}

export const useDirectBillingSettingsQuery = query((policyId: Id) => ({
  key: ['useDirectBillingSettingsQuery', { policyId }, 'DirectBillingSettings'],
  get: url<DirectBillingSettings>`/policies/${policyId}/direct_billing_settings`,
  shape: {
    contractIsDirectBilling: 'boolean',
    'directBillingContract?': { id: 'number', isSigned: 'boolean' },
  },
}))

/** Resolves to the new contract's id. A policy has one, which its settings tell. */
export const useCreatePolicyDirectBillingContractMutation = mutation({
  ifLost: 'callerAsks',
  async send(fields: { policyId: Id; paymentMethod?: ContractPaymentMethod }, { api }) {
    const path = url<{ id: number }>`/policy_direct_billing_contracts`
    return (await api.post(path, convertObjectKeysToSnakeCase(fields))).id
  },
  refresh: 'all',
})
