import { useApiSdk } from '@/api-sdk/core'
import {
  achievementsQuery,
  useDeclareAchievementMutation,
  useListAchievementsQuery,
  type MemberAchievement,
} from '@/api-sdk/fr/gamification'
import { useLanguage } from '@/foundation/texts'
import { isAppIcon } from '@/shared/common-mobile/app-icon/appIcons'
import type { LightHealthProgram } from '../program/HealthProgram'
import { useProgramStatus } from '../program/useProgramStatus'

const holds = (achievements: MemberAchievement[] | undefined, code: string | null) =>
  achievements?.some(({ definition }) => definition.code === code)

type Rewarded = Pick<LightHealthProgram, 'achievementCode' | 'iconCode'>

const hasReward = ({ achievementCode, iconCode }: Rewarded) => Boolean(achievementCode) && isAppIcon(iconCode)

/** The icon that a finished programme gives. It counts as collected once the server knows the achievement. */
export function useRetrieveProgramReward(program: Rewarded) {
  const { achievementCode: code } = program
  const sdk = useApiSdk()
  const language = useLanguage()
  const achievements = useListAchievementsQuery()
  const declare = useDeclareAchievementMutation().mutateAsync

  async function updateAchievement() {
    if (!code) return
    try {
      await declare({ code })
    } catch (error) {
      // It may be only the answer that was lost. The reward would then never be offered again.
      if (!holds(await achievementsQuery.fetch(sdk, language, undefined, undefined), code)) throw error
    }
  }

  return {
    canRetrieveReward: hasReward(program),
    /** Not while the achievements load. */
    shouldRetrieveReward: holds(achievements.data, code) === false,
    achievements,
    updateAchievement,
  }
}

/** The finished programmes whose reward waits. A space shows only one of its programmes, so the tab leads to the others. */
export function useProgramsWithReward(programs: readonly LightHealthProgram[]) {
  const { getProgramStatus } = useProgramStatus()
  const finished = programs.filter(
    (program) => hasReward(program) && getProgramStatus(program) === 'completed',
  )
  const achievements = useListAchievementsQuery({ enabled: finished.length > 0 }).data
  return finished.filter(({ achievementCode }) => holds(achievements, achievementCode) === false)
}
