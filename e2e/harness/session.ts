import type { APIRequestContext, Page } from '@playwright/test'
import { PASSWORD, type Person } from '../../local-server/people'
import { prehashPassword } from '../../src/api-sdk/core/http/prehash'
import { derivePasswordHashes } from '../../src/encryption/derivePasswordHashes'
import { fingerprintOf } from '../../src/encryption/memberKeys/keysRecord'
import { button } from './find'
import type { Texts } from './texts'

// The keys of a build without settings.
const PREHASH_KEY = new Uint8Array(64)
const HASH_KEY = 'local'

async function passwordHashes(server: APIRequestContext) {
  const algorithm = await server.get('/api/encryption/key/algorithm', { failOnStatusCode: true })
  const hashes = await derivePasswordHashes(PASSWORD, HASH_KEY, await algorithm.json())
  return Object.fromEntries(
    Object.entries(hashes).map(([name, hash]) => [
      `secure:encryption.passwordHash.${name}`,
      Buffer.from(hash).toString('hex'),
    ]),
  )
}

async function keysSeen(server: APIRequestContext, token: string) {
  const headers = { Authorization: `Bearer ${token}` }
  const keys = await (await server.get('/api/encryption/keys', { headers, failOnStatusCode: true })).json()
  const seen = fingerprintOf({ id: keys.id, deviceSecretKeyAsJwe: keys.device_secret_key_as_jwe })
  return { 'secure:encryption.passwordHash.seen': Buffer.from(seen).toString('hex') }
}

/** They are slow by design, and all sample members have one password. */
let hashes: Record<string, string> | undefined

/** Signs in at the server, and tells what the app would have stored. A journey holds it against the real form. */
export async function storedAtSignIn(server: APIRequestContext, { email, country }: Person) {
  const answer = await server.post('/api/login', {
    data: { email, prehashed_password: prehashPassword(PASSWORD, PREHASH_KEY, 54) },
    failOnStatusCode: true,
  })
  const session = await answer.json()
  const hasClinic = ['fr', 'be', 'es'].includes(country)
  return {
    '@KivoMobile:token': session.token,
    '@KivoMobile:refreshToken': session.refresh_token,
    '@KivoMobile:tokenPayload': JSON.stringify(session.token_payload),
    LAST_COUNTRY: country,
    ...(hasClinic && (hashes ??= await passwordHashes(server))),
    ...(hasClinic && (await keysSeen(server, session.token))),
  }
}

/** From any tab: by the profile's button and its confirmation. */
export async function signOut(page: Page, t: Texts) {
  const name = t('app:logoutSubmit')
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await button(page, name).click()
  await page.getByRole('alertdialog').getByRole('button', { name }).click()
}
