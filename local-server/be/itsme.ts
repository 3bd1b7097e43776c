import { html } from 'hono/html'
import { z } from 'zod'
import { APP_SCHEMES } from '../../src/platform/linkInbox'
import { answer, body, found, randomToken, refuse } from '../http'
import { documentOf } from '../pages/page'
import type { Area } from '../world'

const RETURN_LINK = `${APP_SCHEMES.be}://itsme-continue-login`

const page = (state: string, code: string) =>
  documentOf(
    'itsme',
    'itsme',
    html`<main>
      <h1>itsme</h1>
      <p>This page stands in for itsme. Kivo asks you to confirm who you are.</p>
      <a href="${RETURN_LINK}?state=${state}&code=${code}">Approve</a>
      <a href="${RETURN_LINK}?state=${state}&error=access_denied">Refuse</a>
    </main>`,
  )

/** The identity service's page, and the insurer's side of it. A code serves once, and only the member who asked. */
export const beItsme: Area = (world) => {
  const attempts = new Map<string, { memberId: number; code: string }>()

  world.api
    .get('/openid_itsme/get_authorization_url', (c) => {
      const state = randomToken()
      attempts.set(state, { memberId: world.member(c).id, code: randomToken() })
      return answer({ authorizationUrl: new URL(`/outside/itsme/authorize?state=${state}`, c.req.url).href })
    })
    .post('/openid_itsme/link_itsme_user', async (c) => {
      const { id } = world.member(c)
      const { code, state } = await body(c, z.strictObject({ code: z.string(), state: z.string() }))
      const attempt = attempts.get(state)
      if (attempt?.memberId !== id || attempt.code !== code) refuse(400, 400, 'INVALID_ITSME_CODE')
      attempts.delete(state)
      return answer({})
    })

  world.outside.get('/itsme/authorize', (c) => {
    const state = c.req.query('state') ?? ''
    return c.html(page(state, found(attempts.get(state)).code))
  })
}
