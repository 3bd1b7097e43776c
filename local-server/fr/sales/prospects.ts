/*
 * Serves visitors who aren't members yet: a company lookup, requests for a call, and a table of
 * plain routes. A callback form is checked against `callback`, then stored in the world's state
 * together with the order of its parts.
 */
import { z } from 'zod'
import { answer, form, jsonText } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'
import { anyFields } from '../company/administrators'

const KNOWN_SIREN = '552100554'
/**
 * A form part holding JSON as text: it is parsed first, then checked as a record. It may be
 * absent.
 */
const record = jsonText.pipe(anyFields).optional()

/**
 * Everything arrives as text in a form, hence digits for the user id and "true" for the consent.
 * The object is strict, so a part that isn't listed here is refused.
 */
const callback = z.strictObject({
  request_type: z.string().min(1),
  email: z.email(),
  firstname: z.literal(''),
  lastname: z.literal(''),
  message: z.string(),
  context: z.string(),
  qualification_company: record,
  qualification_website: record,
  qualification_individual: record,
  intercom_visitor_user_id: z.string().optional(),
  user_id: z.string().regex(/^\d+$/).optional(),
  phone: z.string().optional(),
  callback_consent: z.literal('true').optional(),
  allocate_to: z.string().optional(),
})

/** Who wants a call, with the names of all parts of the form as they came. */
export const frCallbacks = (): object[] => []

/** Visitors who ask for a quote or for somebody of the sales team. */
export const frProspects: Area = (world) => {
  const callbacks = world.state(frCallbacks)

  world.api
    .get('/growth/legal-info/company/:siren', (c) => {
      const siren = c.req.param('siren')
      // An unknown number isn't an error: it gets a normal answer with `success` false.
      return answer({ success: siren === KNOWN_SIREN, siren })
    })
    .post('/growth/self-serve-crm/request-callback', async (c) => {
      const { fields, order } = await form(c, callback)
      callbacks.push({ ...fields, parts: order })
      // Taken after the push, so the first request gets id 1.
      return answer({ id: callbacks.length })
    })

  // Stands where other areas pass a member lookup, so these routes ask for no member.
  const visitor = () => undefined
  plainRoutes(world.api, visitor, {
    'GET /growth/accountant/firms/:partnerCode': {},
    'GET /growth/accountant/firms/:partnerCode/can_add_accountants_as_admins': {},
    'POST /growth/accountant/add_accountants_as_admins': anyFields,
    'POST /growth/company/guess-ccn/:siren': z.strictObject({ company_info: anyFields }),
    'GET /growth/prospect-funnel/prospect-quote-request/:kind{individual|company}/:quoteRequestId': {},
    'POST /growth/prospect-funnel/:kind{individual|company}/:step{send-mail|create-account}': anyFields,
    'POST /growth/prospect/register-prospect': anyFields,
    'POST /growth/self-serve-crm/identify-intercom': anyFields,
    'POST /growth/self-serve-crm/request-chat': anyFields,
    'GET /growth/feature/fr_self_serve_uce_callback': {},
    'GET /franchises': [],
    'GET /franchises/:franchiseId': {},
  })
}
