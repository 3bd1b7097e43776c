// An account groups the companies of one owner: only administrators' web pages ask for it.
import { mutation, query, url, type Id } from '../../core'

/** What the account's administrators have to look into. A company's stand in companyAlerts.ts. */
export const useAlertsQuery = query((accountId: Id) => ({
  key: ['accountApi', { accountId }, 'alerts'],
  get: url`/accounts/${accountId}/alerts`,
}))

export const useAffiliationFeaturesSummaryQuery = query((accountId: Id) => ({
  key: ['AffiliationFeaturesSummaryQuery', accountId],
  get: url`/accounts/${accountId}/affiliation_features_summary`,
}))

interface PayrollDate {
  accountId: Id
  /** The day of the month on which the companies send what their payroll needs. */
  dayToSendPayInfo: number
}

export const useSetPayrollDateMutation = mutation({
  ifLost: 'again',
  send: ({ accountId, dayToSendPayInfo }: PayrollDate, { api }) =>
    api.post(url`/accounts/${accountId}/payroll-date`, { day_to_send_pay_info: dayToSendPayInfo }),
  refresh: 'all',
  waits: true,
})
