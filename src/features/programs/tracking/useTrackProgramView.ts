import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import type { HealthProgram } from '../program/HealthProgram'
import { useProgramTracking } from './useProgramTracking'

/** Tells each time that a page of the programme comes to the front, or goes on to another item. */
export function useTrackProgramView(
  program: HealthProgram,
  content: string,
  { id, title }: { id?: string; title?: string | null } = {},
) {
  const { trackProgramEvent } = useProgramTracking(program)
  useFocusEffect(
    useCallback(
      () =>
        trackProgramEvent({
          name: 'screen_viewed',
          properties: { content, ...(id && { item: { id, title } }) },
        }),
      [trackProgramEvent, content, id, title],
    ),
  )
}
