import { z } from 'zod'
import { body, found, randomToken } from '../http'
import { signInLinks } from '../people'
import type { Area } from '../world'

const ADMIN_TOKEN_MS = 30 * 60_000

/**
 * `POST /local/admin-tokens` with `{ user_id }` plays the staff's tool: it gives a token that opens this one
 * member's account for half an hour and can't be renewed, and the link that carries it to the member's app.
 * `POST /local/staff` with `{ user_id }` makes a member one of the staff, to whom a web page shows another's account.
 * `GET /ping` tells their preferences that the server answers.
 */
export const staff: Area = ({ host, local, accounts, sessions, staff: employees }) => {
  host.get('/ping', (c) => c.json({ version: 'local' }))

  local.post('/staff', async (c) => {
    employees.add((await body(c, z.strictObject({ user_id: z.number() }))).user_id)
    return c.json({})
  })

  local.post('/admin-tokens', async (c) => {
    const { user_id } = await body(c, z.strictObject({ user_id: z.number() }))
    const account = found(accounts.find(({ id }) => id === user_id))
    const token = randomToken()
    sessions.set(token, { account, expires: Date.now() + ADMIN_TOKEN_MS })
    const scheme = signInLinks[account.country]?.split(':')[0]
    return c.json({
      admin_token: token,
      link: `${scheme}://impersonate?user_id=${user_id}&admin_token=${token}`,
    })
  })
}
