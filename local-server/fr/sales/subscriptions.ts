/*
 * Serves what administrators see and send about subscriptions: offer lists, which are empty, the
 * subscriptions of their companies, termination letters and a table of plain routes. Most of the
 * work is checking input; nothing sent here is stored, so a termination doesn't show up in the
 * subscriptions listed afterwards.
 */
import { z } from 'zod'
import { AmendmentFlowChannel, SubscriptionType } from '../../../src/api-sdk/fr/enums/subscriptions'
import { answer, body, checked, sentId } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'
import { frAdministration } from '../company/administration'
import { administratorCheck, anyFields } from '../company/administrators'

/**
 * Shared by both card lists, so they accept the same channels.
 */
const channel = z.enum(AmendmentFlowChannel).optional()

/** The parameters of each list that an offer is chosen from. */
const OFFERS = {
  '/self_serve/company_health_offers/:siren/:ccnCode': {},
  '/self_serve/company_prevoyance_offers/:ccnCode': { kivo_partner_code: z.string() },
  '/builder-product-cards': { subscription_id: sentId, channel },
  '/offer-version-cards': {
    subscription_id: sentId,
    subscription_type: z.enum(SubscriptionType),
    channel,
    is_compliant_only: z.literal('true').optional(),
  },
}

/**
 * Shares are fractions written as text. The same object serves as ongoing and previous period.
 */
const period = { participation_per_beneficiary: { primary: '0.5', partner: '0.5', children: '0.4' } }

/** What companies subscribe to, change and end. */
export const frSubscriptions: Area = (world) => {
  const { api } = world
  const { administered } = world.state(frAdministration)

  // One route per entry. The query is checked strictly, so a path with no parameters listed
  // refuses any that are sent.
  for (const [path, params] of Object.entries(OFFERS)) {
    api.get(path, (c) => {
      checked(c.req.query(), z.strictObject(params))
      return answer([])
    })
  }

  api
    .get('/subscriptions', (c) => {
      const { company_ids: companyIds } = checked(
        c.req.query(),
        z.strictObject({ company_ids: z.string(), token: z.string().optional() }),
      )
      // Each company in the comma-separated list goes through `administered` with the caller's
      // context and gives two entries, health and prévoyance: "1,2" gives four, in the order
      // asked.
      return answer(
        companyIds.split(',').flatMap((companyId) => {
          const { company } = administered(c, companyId)
          return [
            {
              company_id: company.id,
              subscription_type: SubscriptionType.Health,
              ongoing_period: period,
              next_period: null,
              next_periods: [],
              previous_periods: [period],
            },
            {
              company_id: company.id,
              subscription_type: SubscriptionType.Prevoyance,
              ongoing_period: period,
            },
          ]
        }),
      )
    })
    .get('/termination_letters/calculated_dates', (c) =>
      answer(checked(c.req.query(), z.strictObject({ start_date: z.iso.date() }))),
    )
    .post('/termination_letters/docx', async (c) => {
      await body(c, anyFields)
      // A bare response instead of `answer`, as the caller expects a document here and not JSON.
      return new Response('A letter')
    })

  // `administratorCheck` takes the place of a member lookup. The prévoyance amendment accepts any
  // fields, but must include a valid `start_date`.
  plainRoutes(api, administratorCheck(world), {
    'GET /builder-product-cards/:cardId': {},
    'POST /self_serve/company_health_offers': anyFields,
    'POST /health-amendment-proposal': anyFields,
    'POST /prevoyance-amendment-proposal': anyFields.and(z.object({ start_date: z.iso.date() })),
    'POST /signature-request': z.strictObject({ proposal_id: sentId }),
    'POST /subscriptions/terminate': z.strictObject({
      health_subscription_ids: z.array(sentId),
      prevoyance_subscription_ids: z.array(sentId),
      termination_type: z.string(),
      termination_date: z.iso.date(),
      termination_details: z.string().nullish(),
      new_insurer: z.string().nullish(),
    }),
  })
}
