import { redact, redactLink } from './redact'

const wrap = (link: string) => `kivomobile://force-open-link?url=${encodeURIComponent(link)}`

test.each([
  'https://kivo.test/impersonate?user_id=4&admin_token=S3CRET&env=prod',
  'app://itsme-continue-login?code=S3CRET&state=S3CRET',
  'app://paid?payment_intent_client_secret=S3CRET',
  'https://kivo.test/back#access_token=S3CRET',
  'https://kivo.test/password_reset/S3CRET?lang=fr',
  'kivomobile://employee-signup/S3CRET',
  '/referrals/from_referral_token/S3CRET',
  'https://lea:S3CRET@kivo.test/',
  'https://kivo.test/?%74oken=S3CRET',
  'https://kivo.test/?token=a%26S3CRET',
  'ht!tp:/%E0%A4%A?inviteToken=S3CRET',
  'GET /quotes/1?token=S3CRET failed',
])('%s loses its secret, however deeply it is wrapped', (link) => {
  for (let depth = 0, wrapped = link; depth < 8; depth++, wrapped = wrap(wrapped))
    expect(redactLink(wrapped)).not.toContain('S3CRET')
})

test('all the rest of a link stays', () => {
  const ordinary = 'https://kivo.test/care/12?shortCode=dental&frame_code=7&q=a%20b#top'
  for (const link of [ordinary, wrap(ordinary)]) expect(redactLink(link)).toBe(link)
  expect(redactLink('app://go?id=4&token=abc#top')).toBe('app://go?id=4&token=REDACTED#top')
})

test('a context is copied without its secrets, and its errors become plain', () => {
  const error = Object.assign(new Error('No /x?token=S3CRET', { cause: new TypeError('offline') }), {
    code: 'lost',
  })
  const context: Record<string, unknown> = {
    error,
    calls: [
      { headers: { Authorization: 'Bearer S3CRET' }, prehashed_password: 'S3CRET', refreshToken: 'S3CRET' },
    ],
    hasToken: true,
    code: 322,
  }
  context.self = context

  const sent = JSON.stringify(redact(context))
  expect(sent).not.toContain('S3CRET')
  expect(JSON.parse(sent)).toMatchObject({
    error: { name: 'Error', message: 'No /x?token=REDACTED', code: 'lost', cause: { message: 'offline' } },
    hasToken: true,
    code: 322,
  })
  expect(error.message).toContain('S3CRET')
})
