import { useMemo } from 'react'
import { useGamificationAchievements, type GamificationAchievement } from '@/api-sdk/content/gamification'
import { useListAchievementsQuery, type MemberAchievement } from '@/api-sdk/fr/gamification'

/** What the member has earned, with the editors' words and berries. */
export interface ConsolidatedAchievement {
  datoAchievement: GamificationAchievement
  count?: number
}

interface Lists {
  datoAchievements?: readonly GamificationAchievement[]
  memberAchievements?: readonly MemberAchievement[]
}

/** In the editors' order. What one of the lists lacks is left out. */
export const consolidateAchievements = ({
  datoAchievements = [],
  memberAchievements = [],
}: Lists): ConsolidatedAchievement[] =>
  datoAchievements.flatMap((datoAchievement) => {
    const earned = memberAchievements.find(({ definition }) => definition.code === datoAchievement.code)
    return earned ? [{ datoAchievement, count: earned.similarCount }] : []
  })

/** What the member has earned since they last looked. Every screen that opens asks the server again. */
export function useNewAchievements({ enabled }: { enabled?: boolean } = {}) {
  const content = useGamificationAchievements({})
  const earned = useListAchievementsQuery({
    onlyNew: true,
    enabled,
    refetchOnWindowFocus: true,
    staleTime: 0,
    gcTime: 0,
  })
  const achievements = useMemo(
    () => consolidateAchievements({ datoAchievements: content.data, memberAchievements: earned.data }),
    [content.data, earned.data],
  )
  const { isFetching } = earned
  return { achievements, isLoading: content.isPending || earned.isPending, isFetching }
}
