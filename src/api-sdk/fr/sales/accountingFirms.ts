// Accounting firms that recommend us, known by their partner code: only sales pages ask for them.
import { convertObjectKeysToSnakeCase, mutation, query, url } from '../../core'

type PartnerCode = string | null | undefined

export const useAccountingFirmFromPartnerCodeDataQuery = query((partnerCode: PartnerCode) => ({
  key: ['useAccountingFirmFromPartnerCodeDataQuery', partnerCode],
  get: url`/growth/accountant/firms/${partnerCode}`,
  rule: 'fixed',
}))

export const useCanAddAccountantsAsAdminsFromPartnerCodeQuery = query((partnerCode: PartnerCode) => ({
  key: ['useCanAddAccountantsAsAdminsFromPartnerCodeQuery', partnerCode],
  get: url`/growth/accountant/firms/${partnerCode}/can_add_accountants_as_admins`,
  rule: 'fixed',
}))

/** The firm's accountants then run the company of whoever signs up. */
export const useAddAccountantsAsAdminsFromPartnerCodeMutation = mutation({
  ifLost: 'unknown',
  send: (fields: object, { api }) =>
    api.post('/growth/accountant/add_accountants_as_admins', convertObjectKeysToSnakeCase(fields)),
})
