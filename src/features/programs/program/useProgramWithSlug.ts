import { useMemo, useState } from 'react'
import { useCustomHealthProgram, useHealthProgram } from '@/api-sdk/content/programs'
import { listedSoFar } from '@/api-sdk/core'
import { useMedicalProfile } from '../conditions/useMedicalProfile'
import { useHealthProgramSelector } from '../state/healthPrograms'
import { useWantProgress } from '../state/progressWanted'
import { useBuildPersonalizedProgram } from './useBuildPersonalizedProgram'
import { useCustomExercises } from './useCustomExercises'

/** The whole programme, and the requests behind it, for a page that waits for them. Without a slug, nothing is asked. */
export function useProgramPage(slug: string | undefined) {
  useWantProgress()
  const { member, queries } = useMedicalProfile()
  const build = useBuildPersonalizedProgram()
  const customId = useHealthProgramSelector(({ healthPrograms }) =>
    slug === undefined ? undefined : healthPrograms[slug]?.customProgramId,
  )
  const whole = useHealthProgram({ programSlug: slug })
  const custom = useCustomHealthProgram({ id: customId })
  const { exercises, query: exercisesQuery } = useCustomExercises()
  // Without what the clinic has chosen for this member, the next days would move up.
  const isCustomKnown = custom.data !== undefined || !custom.isEnabled

  const present = useMemo(
    () =>
      whole.data && isCustomKnown && exercises && build && member
        ? build(whole.data, custom.data, member, exercises)
        : undefined,
    [whole.data, isCustomKnown, custom.data, exercises, build, member],
  )
  // Giving the consent opens the member's medical profile. While that loads, the page keeps what it shows.
  const [kept, setKept] = useState(present)
  if (present && present !== kept) setKept(present)
  const program = present ?? (kept?.slug === slug ? kept : undefined)
  const all = [...queries, whole, custom, exercisesQuery]
  // A page may still miss a part of the programme. What was never asked for can't be what it waits for.
  return { program, queries: program ? all.filter(({ isEnabled }) => isEnabled) : all }
}

/** Nothing while it loads. A programme that isn't offered any more still opens. */
export const useProgramWithSlug = (slug: string | undefined) => useProgramPage(slug).program

/** All that the editors have written, whoever they are for. */
export function useSegmentsForProgramWithSlug(slug: string) {
  const items = useHealthProgram({ programSlug: slug }).data?.tasks
  return useMemo(
    () =>
      listedSoFar(items).flatMap((item) => ('slug' in item ? { title: item.title, slug: item.slug } : [])),
    [items],
  )
}
