import { listedSoFar } from '@/api-sdk/core'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { UnsentRequests } from '@/shared/common-mobile/papers/sending/UnsentRequests'
import type { HeldRequest } from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import { firstNameIn } from '../../member/firstNamesOf'
import { requestQueue } from '../../member/requests'
import { useLookAtPaper } from '../../member/useLookAtPaper'
import { useAuthorization } from './useAuthorization'

export default function UnsentAuthorisations() {
  const { forgetTry } = useAuthorization()
  const family = listedSoFar(useUserDependentsQuery().data)

  function describe({ subject, fields }: HeldRequest) {
    const person = firstNameIn(family, ({ id }) => id === fields.dependent_id)
    return [subject, person].filter(Boolean).join(' · ')
  }

  return (
    <UnsentRequests
      queue={requestQueue}
      isShown={({ kind }) => kind === 'authorisation'}
      describe={describe}
      onLook={useLookAtPaper()}
      onGone={({ slot }) => forgetTry(slot)}
    />
  )
}
