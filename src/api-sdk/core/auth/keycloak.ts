import { localOrigin, setting } from '@/platform/settings'
import { isApiError } from '../errors'
import type { Api } from '../http/Api'
import { decodeAnswer, send } from '../http/executeHttpRequest'
import { createQueryString, type Id } from '../url'
import type { SessionAnswer } from './session'

export interface Credentials {
  email: string
  password: string
}

export interface IdentityProviderLogin {
  clientId: string
  credentials: Credentials
  env: string
}

/** A refusal by the identity provider. The status is 401 for wrong credentials. */
export class KeycloakError extends Error {
  name = 'KeycloakError'
  response: { status: number }

  constructor(status: number) {
    super(`The identity provider answered ${status}`)
    this.response = { status }
  }
}

interface Tokens {
  access_token: string
  refresh_token: string
}

/** Its tokens are ordinary JWTs: the member is the subject of the second segment. */
function subjectOf(accessToken: string) {
  const claims = (accessToken.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/')
  return (JSON.parse(atob(claims)) as { sub: Id }).sub
}

const toSession = ({ access_token, refresh_token }: Tokens): SessionAnswer => ({
  token: access_token,
  refresh_token,
  token_payload: { id: subjectOf(access_token) },
})

export async function loginIdentityProvider({
  api,
  clientId,
  credentials,
  env,
}: IdentityProviderLogin & { api: Api }) {
  const host = setting('KEYCLOAK_HOST', { env }) ?? `${localOrigin}/outside/keycloak`
  const realm = setting('KEYCLOAK_REALM', { env }) ?? 'kivo'
  const request = send(`${host}/realms/${realm}/protocol/openid-connect/token`, decodeAnswer, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: createQueryString({
      grant_type: 'password',
      client_id: clientId,
      username: credentials.email,
      password: api.prehashPassword(credentials.password),
    }),
  }).catch((error: unknown) => {
    throw isApiError(error) ? new KeycloakError(error.status) : error
  }) as Promise<Tokens>
  return (await api.receiveSession(request.then(toSession))).answer
}
