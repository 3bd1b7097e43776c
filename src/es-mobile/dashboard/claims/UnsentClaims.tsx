import { useReimbursementRequestsQuery } from '@/api-sdk/es/claims'
import { UnsentRequests } from '@/shared/common-mobile/papers/sending/UnsentRequests'
import type { HeldRequest } from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import { requestQueue } from '../../member/requests'
import { useLookAtPaper } from '../../member/useLookAtPaper'
import { useT } from '../../typed'
import { REIMBURSEMENT_SPECIALTIES } from './specialties'

export default function UnsentClaims() {
  const t = useT()

  function describe({ subject, fields }: HeldRequest) {
    const specialty = REIMBURSEMENT_SPECIALTIES.find(({ name }) => name === fields.specialty_name)
    const name = specialty && t(`app:postCare.reimbursementSpecialty.specialties.${specialty.key}`)
    return [name, subject].filter(Boolean).join(' · ')
  }

  return (
    <UnsentRequests
      queue={requestQueue}
      isShown={({ kind }) => kind === 'claim'}
      describe={describe}
      onLook={useLookAtPaper()}
      onFile={useReimbursementRequestsQuery().data}
    />
  )
}
