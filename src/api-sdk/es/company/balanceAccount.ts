// The account from which a company pays its employees' benefits: their administrators' web pages show it.
import { formatDate } from '@/foundation/dates'
import { query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

interface Company {
  companyId: Id | null | undefined
}

export const useGetCompanyBalanceAccount = query(({ companyId }: Company) => ({
  key: [QueryKeyTag.CompanyApi, 'balance', companyId],
  get: url`/companies/${companyId}/balance_account`,
}))

/** How the company puts money on it. */
export const useGetCompanyBalanceAccountTopUpInformation = query(({ companyId }: Company) => ({
  key: [QueryKeyTag.CompanyApi, 'balanceAccountTopUpInformation', companyId],
  get: url`/companies/${companyId}/balance_account/top_up_information`,
}))

export const useGetCompanyMonthlySpendings = query(({ companyId }: Company) => ({
  key: [QueryKeyTag.CompanyApi, 'spendings', companyId],
  get: url<unknown[]>`/companies/${companyId}/spendings`,
  shape: ['unknown'],
  saved: false,
}))

export const useGetCompanyTransactions = query((asked: Company & { from: Date; to: Date }) => {
  const { companyId } = asked
  const from = formatDate(asked.from, 'yyyy-mm-dd')
  const to = formatDate(asked.to, 'yyyy-mm-dd')
  return {
    key: [QueryKeyTag.CompanyApi, 'transactions', companyId, from, to],
    get: url<unknown[]>`/companies/${companyId}/transactions?from_date=${from}&to_date=${to}`,
    shape: ['unknown'],
    saved: false,
  }
})
