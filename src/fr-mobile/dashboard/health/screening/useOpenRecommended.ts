import { toPresentation, toSpace } from '@/features/programs/destinations'
import { useAvailablePrograms } from '@/features/programs/program/useAvailablePrograms'
import { useProgramStatus } from '@/features/programs/program/useProgramStatus'
import { Logger } from '@/foundation/logger'
import { useFrNavigation } from '../../../typed'
import { useLeaveScreening } from './useLeaveScreening'

interface Chosen {
  spaceSlug: string
  /** The space's programme in place of the space. */
  isProgram: boolean
}

/** Gives the function that leaves the screening for what was recommended. Going back then leads to where it was opened. */
export function useOpenRecommended() {
  const navigation = useFrNavigation()
  const leave = useLeaveScreening()
  const programs = useAvailablePrograms()
  const { getProgramStatus } = useProgramStatus()
  return ({ spaceSlug, isProgram }: Chosen) => {
    const program = isProgram && programs.find((one) => one.spaceSlug === spaceSlug)
    if (isProgram && !program) Logger.warn('The programme that the screening recommends is not available')
    leave()
    // Whoever follows it already goes on from its space.
    const isNew = program && getProgramStatus(program) === 'not-started'
    if (program) navigation.navigate(...(isNew ? toPresentation(program) : toSpace(program)))
    else navigation.navigate('SpaceScreen', { spaceSlug })
  }
}
