import type { ReactNode } from 'react'
import type { PostExerciseEvent } from '@/api-sdk/content/programJourney'
import { useGoBack } from '@/design-system/screen/surroundings'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramPage } from '../program/useProgramWithSlug'
import type { EventOfProgram } from './feature'

type Kind = PostExerciseEvent['__typename']

export interface ProgramEvent<Name extends Kind> {
  program: FullHealthProgram
  event: Extract<PostExerciseEvent, { __typename: Name }>
  /** Closes the page. */
  leave(): void
}

interface Props<Name extends Kind> extends EventOfProgram {
  kind: Name
  children(page: ProgramEvent<Name>): ReactNode
}

/** Stands for a page about what follows a day until that is there, or says that there is no such thing. */
export function EventScreen<Name extends Kind>({ programSlug, eventSlug, kind, children }: Props<Name>) {
  const { program, queries } = useProgramPage(programSlug)
  const close = useCloseScreen()
  const goBack = useGoBack()
  // From a space, this is the only page of its stack, which then closes with it.
  const leave = () => void (close() || goBack())
  const event = program?.postExerciseFlow?.events.find(
    (one): one is ProgramEvent<Name>['event'] => one.slug === eventSlug && one.__typename === kind,
  )
  if (program && event) return children({ program, event, leave })
  return <PendingPage queries={queries} mayBeGone />
}
