// The companies that the signed-in administrator runs: only their web pages ask for them.
import { forCurrentUser, query, url, type Id } from '../../core'

export const useGetAdminedCompanies = forCurrentUser(
  query((userId: Id) => ({
    key: ['useGetAdminedCompanies'],
    get: url<unknown[]>`/users/${userId}/admined_companies`,
    shape: ['unknown'],
    saved: false,
  })),
)

/** Whether the company's staff software is connected. */
export const useCurrentAdminHasNonNullConnectorType = forCurrentUser(
  query((userId: Id, companyId: Id) => ({
    key: ['useCurrentAdminHasNonNullConnectorType', companyId],
    get: url`/users/${userId}/has_non_null_connector_type?company_id=${companyId}`,
  })),
)
