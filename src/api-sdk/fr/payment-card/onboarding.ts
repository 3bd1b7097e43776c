import { mutation, query, url } from '../../core'
import { isRefusal } from '../../core/errors'
import { sendAndCheck } from '../../core/sendAndCheck'

const STATUS = url<{ kivoPayProfileStatus?: string }>`/kivo_pay/onboarding/status`

/** The member has the card only when the status is "active". */
export const useKivoPayOnboardingStatusQuery = query(() => ({
  key: ['kivoPayOnboardingStatusQuery'],
  get: STATUS,
  shape: { 'kivoPayProfileStatus?': 'string' },
}))

export const useKivoPayTermsAndConditionsQuery = query(() => ({
  key: ['kivoPayTermsAndConditionsQuery'],
  get: url<{ url: string }>`/kivo_pay/onboarding/terms_and_conditions`,
  shape: { url: 'string' },
  own: { structuralSharing: false },
}))

export const useKivoPayTermsAndConditionsAcceptanceMutation = mutation({
  ifLost: 'again',
  send: (_: void, { api }) => api.post('/kivo_pay/onboarding/terms_and_conditions/accept'),
})

export const useGenerateKivoPaySepaMandateSignatureMutation = mutation({
  ifLost: 'again',
  send: ({ hellosignClient }: { hellosignClient: string }, { api }) =>
    api.post(url<{ signUrl: string }>`/kivo_pay/onboarding/sepa_mandate_signature`, {
      hellosign_client: hellosignClient,
    }),
  refresh: 'all',
})

/** Sends a code to the phone. Only the latest `requestId` can be validated. */
export const useKivoPayOnboardingPhoneNumberVerificationMutation = mutation({
  ifLost: 'again',
  send: ({ phoneNumber }: { phoneNumber: string }, { api }) =>
    api.post(url<{ requestId: string }>`/kivo_pay/onboarding/phone_number_verification`, {
      phone_number: phoneNumber,
    }),
})

/** A wrong code fails with `kivocode` 908. */
export const useKivoPayOnboardingPhoneNumberValidationMutation = mutation({
  ifLost: 'settled',
  send: ({ requestId, code }: { requestId: string; code: string }, { api }) =>
    sendAndCheck(
      () => api.post('/kivo_pay/onboarding/phone_number_validation', { request_id: requestId, code }),
      async (failure) => {
        const { kivoPayProfileStatus: status } = await api.get(STATUS)
        // An application can be pending without the phone: a refused code is wrong until the card is there.
        return status === 'active' || (status === 'pending' && !isRefusal(failure))
      },
    ),
  refresh: 'all',
})
