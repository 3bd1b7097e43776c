import {
  convertObjectKeysToSnakeCase,
  createCamelCaseApi,
  mutation,
  search,
  url,
  type Api,
  type Id,
} from '../core'
import type { Gender } from '../core/enums/members'

/** What every country's user has. */
export interface CommonUser {
  id: Id
  firstName: string
  lastName: string
  email: string
  lang: string
  gender?: Gender | null
  birthDate?: string | null
  createdAt?: string
}

export interface Address {
  street: string
  postalCode: string
  city: string
}

type ForUser<Fields = Record<string, unknown>> = { userId: Id } & Fields

type ProfileChange = ForUser<Partial<Address & Record<'firstName' | 'lastName' | 'email', string>>>

/** Names and addresses stand in many answers. All are read again before the form closes, so none shows the old one. */
export const useUpdateProfileMutation = mutation({
  ifLost: 'again',
  inTurn: 'profile',
  send: ({ userId, ...fields }: ProfileChange, { api }) =>
    api.patch(url`/users/${userId}/profile`, convertObjectKeysToSnakeCase(fields)),
  refresh: 'all',
  waits: true,
})

/** A country passes its own types for the user and the dependents. Days are sent as "yyyy-mm-dd" texts. */
export function userEndpoints<User = CommonUser, Dependent = unknown>(rawApi: Api) {
  const api = createCamelCaseApi(rawApi)

  return {
    get: (userId: Id) => api.get(url<User>`/users/${userId}`),
    getAddress: (userId: Id) => api.get(url<Address>`/users/${userId}/address`),
    getIban: (userId: Id) => api.get(url<{ iban: string | null }>`/users/${userId}/iban`),
    updateIbans: (userId: Id, iban: string) =>
      api.post(url<{ iban: string }>`/users/${userId}/iban`, { iban }),

    update: ({ userId, ...fields }: ForUser) =>
      api.patch(url<User>`/users/${userId}`, convertObjectKeysToSnakeCase(fields)),

    getCompanyOnboardings: (userId: Id) => api.get(url<unknown[]>`/users/${userId}/company_onboardings`),
    getDependents: (userId: Id) => api.get(url<Dependent[]>`/users/${userId}/dependents`),
    addDependent: ({ userId, ...fields }: ForUser) =>
      api.post(url<Dependent>`/users/${userId}/dependents`, convertObjectKeysToSnakeCase(fields)),
    async inviteDependent({
      userId,
      dependentId,
      inviteEmail,
    }: ForUser<{ dependentId: Id; inviteEmail: string }>) {
      await api.post(url`/users/${userId}/invite_dependent`, {
        dependent_id: dependentId,
        invite_email: inviteEmail,
      })
    },

    /** Rejects when the address is taken. */
    async checkEmailExistence(email: string) {
      await api.post('/users/check_email_does_not_exist', { email })
    },

    getAttestationURL: (userId: Id, onDate?: string) =>
      api.fileDownload(
        url`/users/${userId}/attestation`,
        { queryParams: { on_date: onDate }, bustCache: true },
        'pdf',
      ),

    // These four keep the server's keys: the support chat takes the tracking data under those names.
    getIntercomUserHash: ({ userId, platform }: ForUser<{ platform: string }>) =>
      rawApi.get(search(url<string>`/users/${userId}/intercom_identity`, { platform })),
    getTrackingData: (userId: Id) => rawApi.get(url<Record<string, unknown>>`/users/${userId}/data`),
    createPassword: ({ password, token }: { password: string; token: string }) =>
      rawApi.postAndSaveTokens('/users/create_password', {
        prehashed_password: rawApi.prehashPassword(password),
        token,
      }),
    unsubscribe: (email: string, unsubscribeToken: string) =>
      rawApi.post(search('/users/unsubscribe', { email, unsubscribe_token: unsubscribeToken }), {}),
  }
}
