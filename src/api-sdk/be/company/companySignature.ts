// A company that joins signs its contracts on the pages of the signature service, which a web page shows.
import { mutation, type Id } from '../../core'

interface Signature {
  token: string
  id: Id
  lang: string
  /** Under which the service knows our page. */
  hellosignClientId: string
}

type ContractSignature = Signature & { healthContractConfigId: Id }

const toBody = ({ token, id, lang, hellosignClientId }: Signature) => ({
  token,
  onboarding_id: id,
  lang,
  hellosign_client: hellosignClientId,
})

/** The address at which the whole onboarding is signed. */
export const useGetHellosignUrlMutation = mutation({
  ifLost: 'again',
  send: (signature: Signature, { api }) => api.post('/company_onboardings/signup', toBody(signature)),
})

/** The address at which one health contract is signed. */
export const useGenerateHellosignUrlMutation = mutation({
  ifLost: 'again',
  send: (signature: ContractSignature, { api }) =>
    api.post('/company_onboardings/health_contracts/hellosign', {
      ...toBody(signature),
      health_contract_config_id: signature.healthContractConfigId,
    }),
})

/** The same for an administrator without a session, whom it signs in. */
export const useGetContractHellosignUrlMutation = mutation({
  ifLost: 'again',
  send: (signature: ContractSignature, { api }) =>
    api.postAndSaveTokens('/company_onboardings/health_contracts/signup', {
      ...toBody(signature),
      health_contract_config_id: signature.healthContractConfigId,
    }),
  refresh: 'all',
  waits: true,
})

interface SignedContract {
  token: string
  companyOnboardingId: Id
  healthContractConfigId: Id
}

/** Tells the insurer what the service's page has reported. */
export const useSetHellosignSuccessMutation = mutation({
  ifLost: 'again',
  async send({ token, companyOnboardingId, healthContractConfigId }: SignedContract, { api }) {
    await api.post('/company_onboardings/health_contracts/hellosign_success', {
      token,
      onboarding_id: companyOnboardingId,
      health_contract_config_id: healthContractConfigId,
    })
  },
  refresh: 'all',
  waits: true,
})
