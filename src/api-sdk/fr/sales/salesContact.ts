// How a prospect reaches somebody of the sales team: only sales pages offer it.
import type { NamedFile } from '@/platform/files'
import { convertObjectKeysToSnakeCase, createForm, mutation, query } from '../../core'
import { toParts } from '../../core/http/files'

/** Whether the team calls back at the moment. */
export const useSalesInboundFeatures = query(() => ({
  key: ['useSalesInboundFeatures'],
  get: '/growth/feature/fr_self_serve_uce_callback',
  own: { staleTime: 600_000 },
}))

/** Tells the support chat who is writing. */
export const useSelfServeProspectIdentifyIntercom = mutation({
  ifLost: 'again',
  send: (prospect: object, { api }) =>
    api.post('/growth/self-serve-crm/identify-intercom', convertObjectKeysToSnakeCase(prospect)),
})

export const useSelfServeRequestChatMutation = mutation({
  ifLost: 'unknown',
  send: (request: object, { api }) =>
    api.post('/growth/self-serve-crm/request-chat', convertObjectKeysToSnakeCase(request)),
})

interface CallbackRequest {
  requestType: string
  email: string
  message: string
  /** The page that they come from. */
  context: string
  qualificationCompany?: object
  qualificationWebsite?: object
  qualificationIndividual?: object
  intercomVisitorUserId?: string
  userId?: number
  phone?: string
  callbackConsent?: boolean
  allocateTo?: string
  files?: NamedFile[]
}

const json = (record: object | undefined) => record && JSON.stringify(convertObjectKeysToSnakeCase(record))

export const useSelfServeRequestCallbackMutation = mutation({
  ifLost: 'unknown',
  async send({ files = [], ...request }: CallbackRequest, { api }) {
    const fields = {
      request_type: request.requestType,
      email: request.email,
      // The server wants both, and the pages ask for neither.
      firstname: '',
      lastname: '',
      message: request.message,
      context: request.context,
      qualification_company: json(request.qualificationCompany),
      qualification_website: json(request.qualificationWebsite),
      qualification_individual: json(request.qualificationIndividual),
      intercom_visitor_user_id: request.intercomVisitorUserId,
      user_id: request.userId,
      phone: request.phone,
      callback_consent: request.callbackConsent || undefined,
      allocate_to: request.allocateTo,
    }
    return api.post('/growth/self-serve-crm/request-callback', await createForm([fields, ...toParts(files)]))
  },
})
