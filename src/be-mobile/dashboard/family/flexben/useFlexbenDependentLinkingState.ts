/*
 * Combines the plan, the member and the stored assignments into one list of entries, and writes
 * changes back to the Redux slice as a whole list. The list is worked out on each render, so
 * assignments made for other covers drop out by themselves.
 */
import { useDispatch } from 'react-redux'
import { useFlexbenStatusQuery } from '@/api-sdk/be/cover'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import type { FlexbenLinkingEntry, LinkedDependent } from '@/api-sdk/be/records/linking'
import { entriesOf, withoutPerson, withPerson, type Slot } from './entries'
import { flexbenDependentLinkingStateActions, useFlexbenDependentLinkingStateSelector } from './slice'

/** The plan's covers with the people assigned so far. There are none until the plan has loaded. */
export function useFlexbenDependentLinkingState() {
  const dispatch = useDispatch()
  const { data: status } = useFlexbenStatusQuery()
  const { data: member } = useCurrentUserQuery()
  const stored = useFlexbenDependentLinkingStateSelector().flexbenDependentLinkingState
  const entries = status && member ? entriesOf(status, member, stored) : []

  function store(flexbenDependentLinkingState: FlexbenLinkingEntry[]) {
    // Before the plan and the member have loaded, the list is empty, and storing it would wipe the
    // assignments kept so far.
    if (entries.length) dispatch(flexbenDependentLinkingStateActions.update({ flexbenDependentLinkingState }))
  }

  return {
    entries,
    assign: (slot: Slot, person: LinkedDependent) => store(withPerson(entries, slot, person)),
    unassign: (person: LinkedDependent) => store(withoutPerson(entries, person)),
  }
}
