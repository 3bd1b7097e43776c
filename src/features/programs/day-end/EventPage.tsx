/*
 * Finds one event of a programme and hands it, with its programme, to the render function given as
 * `children`. The slugs come from the route; as long as either the programme or the event is
 * absent, `PendingPage` is drawn with the programme's queries instead.
 */
import type { ReactNode } from 'react'
import type { PostExerciseEvent } from '@/api-sdk/content/programJourney'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramPage } from '../program/useProgramWithSlug'
import type { EventOfProgram } from './feature'

type Kind = PostExerciseEvent['__typename']

interface Props<Name extends Kind> extends EventOfProgram {
  kind: Name
  children(page: {
    program: FullHealthProgram
    event: Extract<PostExerciseEvent, { __typename: Name }>
  }): ReactNode
}

/** Stands for a page about what follows a day until that is there, or says that there is no such thing. */
export function EventPage<Name extends Kind>({ programSlug, eventSlug, kind, children }: Props<Name>) {
  const { program, queries } = useProgramPage(programSlug)
  // An event whose slug fits but whose kind differs counts as absent, so `children` can rely on
  // the fields of `Name`.
  const event = program?.postExerciseFlow?.events.find(
    (one): one is Extract<PostExerciseEvent, { __typename: Name }> =>
      one.slug === eventSlug && one.__typename === kind,
  )
  if (program && event) return children({ program, event })
  return <PendingPage queries={queries} mayBeGone />
}
