// From a first quote to an account, for a company or for somebody alone: only sales pages use it.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'

const quoteRequest = (kind: 'individual' | 'company', name: string) =>
  query((quoteRequestId: Id) => ({
    key: [name, quoteRequestId],
    get: url`/growth/prospect-funnel/prospect-quote-request/${kind}/${quoteRequestId}`,
    rule: 'fixed',
  }))

export const useProspectQuoteRequestQuery = quoteRequest('individual', 'useProspectQuoteRequestQuery')
export const useCompanyProspectQuoteRequestQuery = quoteRequest(
  'company',
  'useCompanyProspectQuoteRequestQuery',
)

const prospectMutation = (path: string) =>
  mutation({
    ifLost: 'unknown',
    send: (prospect: object, { api }) => api.post(path, convertObjectKeysToSnakeCase(prospect)),
  })

export const useCompanySendQuoteEmailMutation = prospectMutation('/growth/prospect-funnel/company/send-mail')
export const useCompanyNotifyAccountCreationMutation = prospectMutation(
  '/growth/prospect-funnel/company/create-account',
)
export const useIndividualSendQuoteEmailMutation = prospectMutation(
  '/growth/prospect-funnel/individual/send-mail',
)
export const useIndividualNotifyAccountCreationMutation = prospectMutation(
  '/growth/prospect-funnel/individual/create-account',
)
export const useRegisterProspectMutation = prospectMutation('/growth/prospect/register-prospect')
