import { useCurrentUserId } from '@/api-sdk/core'
import { usePaperState } from '../pages/useChosenPapers'
import { usePostCareActionsV2Context } from './context'
import { isMember } from '../../../policy/isMember'
import { hubOf, personOf } from './steps'
import { useCareFacts } from './useCareFacts'

/** The answers so far, as the later steps show them. */
export function useAnswers() {
  const { request } = usePostCareActionsV2Context()
  const facts = useCareFacts()
  const person = personOf(request, facts)
  const stateOf = usePaperState()
  return {
    hub: hubOf(request, facts),
    person,
    isForMember: isMember(person, useCurrentUserId()),
    hasFamily: facts.household.length > 1,
    mayAddPeople: facts.mayAddPeople,
    /** Each with how its sending stands. */
    documents: request.papers.map((paper) => ({ ...paper, state: stateOf(paper) })),
  }
}
