/*
 * Builds the addresses of insurance documents as strings, without any request. Those of a contract
 * or an amendment lie under the API, the others are PDF files named by edition and plan. Where the
 * contract or amendment may be absent, the result is `null`, so a caller can leave out the link.
 */
import type { Id } from '../../core'
import { isDefined } from '@/foundation/isDefined'

type Maybe<Value> = Value | null | undefined
type Contract = Maybe<{ id: Id; currentAmendment?: Maybe<{ id: Id }> }>

export const prependApiPrefix = (path: string, host: string) => `${host}/api${path}`

const amendmentPath = (name: string, id: Id) => `/amendments/${id}/documents/${name}`

/**
 * The current amendment wins over its contract. With contract 5 and amendment 8, the path starts
 * with `/amendments/8`; it starts with `/contracts/5` if there is no amendment or the last
 * argument is false.
 */
export function contractVersionedDocPath(name: string, contract: Contract, useCurrentAmendment = true) {
  if (!contract) return null
  return useCurrentAmendment && contract.currentAmendment
    ? amendmentPath(name, contract.currentAmendment.id)
    : `/contracts/${contract.id}/documents/${name}`
}

export function contractVersionedDocLink(
  host: string,
  name: string,
  contract: Contract,
  useCurrentAmendment = true,
) {
  // A `null` path is passed on as it is, or the host would be put before nothing.
  const path = contractVersionedDocPath(name, contract, useCurrentAmendment)
  return path && prependApiPrefix(path, host)
}

export const amendmentVersionedDocLink = (host: string, name: string, amendment: Maybe<{ id: Id }>) =>
  amendment ? prependApiPrefix(amendmentPath(name, amendment.id), host) : null

export function versionedDocLink(host: string, name: string, bundleVersion?: Maybe<Id>, planId?: Maybe<Id>) {
  // Each part brings its own separator, so an absent one leaves no trace: `guide` with edition 3
  // and plan 12 gives `guide_v3-12.pdf`, without a plan `guide_v3.pdf`.
  const version = isDefined(bundleVersion) ? `_v${bundleVersion}` : ''
  const plan = isDefined(planId) ? `-${planId}` : ''
  return `${host}/doc/${name}${version}${plan}.pdf`
}

export const versionedDocLinkFromPrevoyanceContract = (
  host: string,
  name: string,
  contract: Maybe<{ bundleVersion?: Maybe<string>; prevoyancePlanId?: Maybe<Id> }>,
) =>
  contract?.bundleVersion
    ? versionedDocLink(host, name, contract.bundleVersion, contract.prevoyancePlanId)
    : null

/** A path, without a host. */
export const versionedDocumentLinkFromContractVersionId = (name: string, contractVersionId: Id) =>
  `/health_contract_versions/${contractVersionId}/documents/${name}`
