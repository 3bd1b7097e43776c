/*
 * Signs members in, renews and ends their sessions, and lets them choose or change a password.
 * Invitations and reset requests both put a token in one shared map; the API or the web page then
 * spends it to set the password on the account it points to. Login, refresh and password change
 * all end in `world.signIn`, which makes the answer.
 */
import { deleteCookie } from 'hono/cookie'
import { z } from 'zod'
import { body, randomToken, refuse } from '../http'
import { newPasswordPage, passwordChangedPage, spentLinkPage } from '../pages/newPasswordPage'
import type { Person } from '../people'
import { isFromPage, prehash, SESSION_COOKIE, type Account, type Area, type World } from '../world'

/**
 * Exactly 72 characters of base64, which is 54 bytes when there is no padding.
 */
export const prehashed = z.base64().length(72)

/** The tokens by which somebody chooses a password, each for one account. */
const passwordTokens = () => new Map<string, Account>()

/** Opens an account for somebody who was invited, and gives the link where they choose its password. */
export function openAccount(world: World, person: Person) {
  const account = { ...person, prehashedPassword: '' }
  const token = randomToken()
  // The list and the token map hold the same object, so a password that is set through the token
  // is also the listed account's. A copy in either place would break that.
  world.accounts.push(account)
  world.state(passwordTokens).set(token, account)
  return `/local/new-password/${token}`
}

export const signIn: Area = (world) => {
  const { api, local } = world
  const resetTokens = world.state(passwordTokens)

  api.post('/login', async (c) => {
    const sent = await body(c, z.strictObject({ email: z.string(), prehashed_password: prehashed }))
    const account = world.known(c, world.accountOf(sent.email))
    // An unknown address gives `undefined`, which never equals the string sent, so it gets the
    // same refusal as a wrong password.
    if (account?.prehashedPassword !== sent.prehashed_password) return refuse(401, 205, 'USER_LOGIN_ERROR')
    return world.signIn(c, account)
  })

  // Also for a session that has ended already.
  api.delete('/logout', (c) => {
    world.sessions.delete(world.tokenOf(c))
    // A browser drops a cookie only if the path matches too, so this must equal the path it was
    // set with.
    if (isFromPage(c)) deleteCookie(c, SESSION_COOKIE, { path: '/api' })
    return c.json({})
  })

  api.post('/refresh', (c) => {
    // "Refresh abc" gives "abc"; a header without that prefix is looked up whole.
    const token = c.req.header('Authorization')?.replace(/^Refresh /, '') ?? ''
    const account =
      world.known(c, world.refreshTokens.get(token)) ?? refuse(401, 201, 'TOKEN_VERIFICATION_ERROR')
    // A refresh token works once: a second try finds nothing and gets the 401.
    world.refreshTokens.delete(token)
    return world.signIn(c, account)
  })

  // The answer is the same whether or not the address has an account.
  api.post('/password_reset_request', async (c) => {
    const account = world.accountOf((await body(c, z.strictObject({ email: z.string() }))).email)
    if (account) {
      const token = randomToken()
      resetTokens.set(token, account)
      // Only the French app opens such a link itself.
      const link =
        account.country === 'fr' ? `kivomobile://password_reset/${token}` : `/local/new-password/${token}`
      world.mailbox.push({
        to: account.email,
        subject: 'Choose a new password',
        link,
        country: account.country,
      })
    }
    return c.json({})
  })

  api.post('/password_reset', async (c) => {
    const sent = await body(c, z.strictObject({ token: z.string(), prehashed_password: prehashed }))
    const account = resetTokens.get(sent.token) ?? refuse(401, 201, 'TOKEN_VERIFICATION_ERROR')
    // Spent only after the body has passed its check and the token was found, so a malformed
    // request doesn't use it up.
    resetTokens.delete(sent.token)
    account.prehashedPassword = sent.prehashed_password
    return c.json({})
  })

  // Looking at the page doesn't spend the token, so it can be reloaded until a password is posted.
  local.get('/new-password/:token', (c) =>
    c.html(resetTokens.has(c.req.param('token')) ? newPasswordPage() : spentLinkPage()),
  )

  local.post('/new-password/:token', async (c) => {
    const account = resetTokens.get(c.req.param('token'))
    const { password } = await c.req.parseBody()
    if (!account || typeof password !== 'string' || !password) return c.html(spentLinkPage())
    resetTokens.delete(c.req.param('token'))
    // The page sends the password as typed, while the API receives it prehashed. It has to be
    // stored in the same form, or login's comparison would fail.
    account.prehashedPassword = prehash(password)
    return c.html(passwordChangedPage(account.country))
  })

  api.post('/password_change', async (c) => {
    const account = world.member(c)
    // Unlike the other bodies here this one isn't strict: unknown keys are dropped, not refused.
    const sent = await body(
      c,
      z.object({ prehashed_password: prehashed, current_prehashed_password: prehashed }),
    )
    if (sent.current_prehashed_password !== account.prehashedPassword) refuse(401, 205, 'USER_LOGIN_ERROR')
    account.prehashedPassword = sent.prehashed_password
    return world.signIn(c, account)
  })

  local.post('/expire-sessions', (c) => {
    // Refresh tokens are left alone, so an app can still get a new session through `/refresh`.
    world.sessions.clear()
    return c.json({})
  })
}
