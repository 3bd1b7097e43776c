// Who a company is, as its administrators write it on their web pages.
import { convertObjectKeysToSnakeCase, mutation, url } from '../../core'
import { QueryKeyTag } from '../keys'
import type { Company } from '../records/company'
import { companySyncAction } from '../store/resources'
import { ADMINED_COMPANIES_KEY } from './adminedCompanies'

/** Resolves to the company's id. */
export const useCreateOrUpdateCompanyMutation = mutation({
  ifLost: 'unknown',
  async send({ id, ...fields }: Partial<Company>, { api, dispatch }) {
    const body = convertObjectKeysToSnakeCase(fields)
    const company = await (id
      ? api.patch(url<Company>`/companies/${id}`, body)
      : api.post(url<Company>`/companies`, body))
    dispatch(companySyncAction(convertObjectKeysToSnakeCase(company)))
    return company.id
  },
  refresh: () => [[QueryKeyTag.CompanyApi], ADMINED_COMPANIES_KEY],
  waits: true,
})
