// A friend who follows a member's link, or a partner's: only web pages ask for it. The app shows what the member has
// earned (referral.ts).
import { convertObjectKeysToSnakeCase, isRefusal, mutation, query, search, url } from '../../core'

type Token = string | null | undefined

/** Who recommends us. */
export const useFromReferralTokenQuery = query((referralToken: Token) => ({
  key: ['useFromReferralTokenQuery', referralToken],
  get: url`/referrals/from_referral_token/${referralToken}`,
  rule: 'fixed',
}))

interface Referrer {
  referringUserToken?: Token
  referringPartner?: Token
}

export const useReferralConditionsQuery = query(({ referringUserToken, referringPartner }: Referrer) => ({
  key: ['useReferralConditionsQuery', { referringPartner, referringUserToken }],
  get: search('/referrals/referral_conditions', {
    referring_partner: referringPartner,
    referring_user_token: referringUserToken,
  }),
  ready: Boolean(referringPartner || referringUserToken),
  rule: 'fixed',
}))

/** The server holds one for each friend, however often it is sent. */
export const useCreatePendingReferralIfDoesntExistMutation = mutation({
  ifLost: 'again',
  send: (referral: Referrer & { email: string }, { api }) =>
    api.post('/referrals/pending_referral_if_doesnt_exist', convertObjectKeysToSnakeCase(referral)),
})

/** A member proposes somebody who might like to hear from us. */
export const useSuggestedReferralMutation = mutation({
  ifLost: 'unknown',
  send: (suggestion: object, { api }) =>
    api.post('/referrals/suggested-referral', convertObjectKeysToSnakeCase(suggestion)),
  refresh: (_suggestion, _tools, error) => (isRefusal(error) ? [] : [[]]),
  waits: true,
})
