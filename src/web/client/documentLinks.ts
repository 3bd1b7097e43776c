import {
  contractVersionedDocLink,
  versionedDocLinkFromPrevoyanceContract,
} from '@/api-sdk/fr/insurance/contractDocumentLinks'
import { hostOf } from '@/api-sdk/core/http/hosts'
import { pageGlobals } from '@/platform/pageGlobals'

/** The links add the API's own path. */
const webApiHost = () => hostOf(pageGlobals()?.apiHost ?? '')

type Contract = Parameters<typeof contractVersionedDocLink>[2]
type PrevoyanceContract = Parameters<typeof versionedDocLinkFromPrevoyanceContract>[2]

export const getVersionedDocLinkFromContract = (
  name: string,
  contract: Contract,
  useCurrentAmendment?: boolean,
) => contractVersionedDocLink(webApiHost(), name, contract, useCurrentAmendment)

export const getVersionedDocLinkFromPrevoyanceContract = (name: string, contract: PrevoyanceContract) =>
  versionedDocLinkFromPrevoyanceContract(webApiHost(), name, contract)
