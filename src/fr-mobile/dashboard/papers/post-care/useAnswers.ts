import { useCurrentUserId } from '@/api-sdk/core'
import { usePostCareActionsV2Context } from './context'
import { isMember } from '../../../policy/isMember'
import { documentsOf } from './request'
import { hubOf, personOf } from './steps'
import { useCareFacts } from './useCareFacts'

/** The answers so far, as the later steps show them. */
export function useAnswers() {
  const { request } = usePostCareActionsV2Context()
  const facts = useCareFacts()
  const person = personOf(request, facts)
  return {
    hub: hubOf(request, facts),
    person,
    isForMember: isMember(person, useCurrentUserId()),
    hasFamily: facts.household.length > 1,
    mayAddPeople: facts.mayAddPeople,
    documents: documentsOf(request),
  }
}
