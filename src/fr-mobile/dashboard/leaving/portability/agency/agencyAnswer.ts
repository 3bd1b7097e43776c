import type { AgencyAuthorisation } from '@/api-sdk/fr/insurance/unemploymentProof'

/**
 * What an address on the way through the agency's site brings back to us, if anything. The site passes through
 * other sign-ins too, whose answers carry a `state` that isn't ours.
 */
export function readAgencyAnswer(
  address: string,
  poleEmploiUrl: string,
): AgencyAuthorisation | 'refused' | undefined {
  const asked = new URL(poleEmploiUrl).searchParams.get('state')
  const answer = new URL(address).searchParams
  const [code, state] = [answer.get('code'), answer.get('state')]
  if (!state || (asked && state !== asked)) return undefined
  if (code) return { code, state }
  return answer.has('error') ? 'refused' : undefined
}
