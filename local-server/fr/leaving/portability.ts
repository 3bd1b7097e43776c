import { z } from 'zod'
import { fileAnswer } from '../../common/uploads'
import { answer, body, dayOfMonth, found, randomToken, refuse } from '../../http'
import { agencyEndPage, agencyPage } from '../../pages/agencyPage'
import { forbidden, type Area } from '../../world'
import { frMembers } from '../members'
import { frProofs } from './proofs'

const authorisation = z.strictObject({
  code: z.string().min(1),
  state: z.string().min(1),
  policy_id: z.union([z.int(), z.string()]),
})

/**
 * The proofs of unemployment, and the employment agency, which gives last month's if the member lets it.
 * `POST /local/fr/members/158/switches/portability-begins` lets it begin this month.
 */
export const frPortability: Area = (world) => {
  const members = world.state(frMembers)
  const proofs = world.state(frProofs)
  /** Who was sent to the agency, by the `state` that they took there. */
  const visitors = new Map<string, number>()
  /** The `state` for which each code was given. */
  const codes = new Map<string, string>()

  for (const { profile } of members.all) {
    const policy = profile?.currentPolicy
    // It changes with each proof, wherever that comes from.
    if (policy?.aniStartOn)
      Object.defineProperty(policy, 'aniJustificationRequirement', {
        get: () => proofs.requirementOf(policy),
        enumerable: true,
      })
  }

  world.api
    .get('/policies/:policyId/ani-status', (c) => answer(found(proofs.statusOf(members.myPolicy(c)))))
    .get('/ani_justifications/:id/view', async (c) => {
      const proof = found(proofs.all.find(({ id }) => String(id) === c.req.param('id')))
      if (members.me(c).profile?.currentPolicy?.id !== proof.policyId) forbidden()
      return fileAnswer(await found(proof.pdf)(), 'application/pdf')
    })
    .get('/pole-emploi/auth', (c) => {
      const state = randomToken()
      visitors.set(state, members.me(c).user.id)
      const page = new URL('/outside/employment-agency', c.req.url)
      page.search = String(new URLSearchParams({ client_id: 'kivo', response_type: 'code', state }))
      return answer({ poleEmploiAuthUrl: page.href })
    })
    .post('/pole-emploi/unemployment-proof', async (c) => {
      const { code, state, policy_id } = await body(c, authorisation)
      const policy = members.myPolicy(c, policy_id)
      const isOurs = codes.get(code) === state && visitors.get(state) === members.me(c).user.id
      if (!isOurs || !policy.aniStartOn) refuse(400, 400, 'INVALID_AUTHORISATION')
      codes.delete(code)
      visitors.delete(state)
      proofs.add({
        policyId: policy.id,
        type: 'unemployment_proof',
        month: dayOfMonth(-1).slice(0, 7),
        status: 'valid',
        justificationSource: 'pole_emploi_api',
      })
      return answer({})
    })

  world.local.post('/fr/members/:userId/switches/portability-begins', (c) => {
    const { profile, states } = found(members.byId(c.req.param('userId')))
    Object.assign(found(profile?.currentPolicy), {
      aniStartOn: dayOfMonth(0),
      maxAniEndOn: dayOfMonth(12, 0),
    })
    for (const state of states) state.employeeTerminationDate = dayOfMonth(0, 0)
    return c.json({})
  })

  world.outside
    .get('/employment-agency', (c) => c.html(agencyPage()))
    .post('/employment-agency/:decision{allow|refuse}', (c) => {
      const state = found(c.req.query('state'))
      const code = randomToken()
      const isAllowed = c.req.param('decision') === 'allow'
      if (isAllowed) codes.set(code, state)
      const result = new URLSearchParams(isAllowed ? { code, state } : { error: 'access_denied', state })
      return c.json({ end: `/outside/employment-agency/end?${result}` })
    })
    .get('/employment-agency/end', (c) => c.html(agencyEndPage()))
}
