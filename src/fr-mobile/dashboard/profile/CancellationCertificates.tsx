import { useCurrentUserId, useRawApi } from '@/api-sdk/core'
import { downloadCancellationCertificate } from '@/api-sdk/fr/beneficiary/enrollments'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { isChild } from '../../identity/family'
import { isMember } from '../../policy/isMember'
import { useT } from '../../typed'
import { useShowDocument } from '../papers/preview/useShowDocument'
import { ProfileRow } from './ProfileRow'
import { useLeftBehind } from './useLeftBehind'

/** One row for each person who has left the policy. A child with a login reads nothing of a parent who has. */
export function CancellationCertificates({ policyId, family }: { policyId: number; family: Beneficiary[] }) {
  const userId = useCurrentUserId()
  const me = family.find((one) => isMember(one, userId))
  return (me && isChild(me) ? [me] : family)
    .filter(({ isEnded, isCancelled }) => isEnded && !isCancelled)
    .map((person) => <CertificateRow key={person.id} policyId={policyId} person={person} />)
}

/** Likewise for those whom the member's new cover leaves out. */
export function FormerCertificates() {
  return useLeftBehind().map((left) => <CertificateRow key={left.person.id} {...left} />)
}

function CertificateRow({ policyId, person }: { policyId: number; person: Beneficiary }) {
  const t = useT()
  const api = useRawApi()
  const whose = isMember(person, useCurrentUserId()) ? 'documentTitle' : 'documentTitleForBeneficiary'
  const title = t(`app:userProfileTabScreen.body.listItem.certificateOfCancellation.${whose}`, {
    beneficiary: person.firstName,
  })
  const { showDocument, isBusy } = useShowDocument(title, 'Failed to retrieve certificate')
  return (
    <ProfileRow
      icon="CloudDownload"
      title={title}
      subtitle={t('app:userProfileTabScreen.body.listItem.certificateOfCancellation.subtitle')}
      optionProps={isBusy ? { type: 'spinner' } : undefined}
      onPress={() => showDocument(() => downloadCancellationCertificate(api, policyId, person.userId))}
    />
  )
}
