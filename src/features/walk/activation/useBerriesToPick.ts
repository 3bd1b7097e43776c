import { useJoining } from '../joining/context'
import type { Step } from '../joining/steps'
import { useNewAchievements } from '../progress/newAchievements'
import type { BerryScreenParams } from '../rewards/feature'
import type { WalkNavigate } from '../typed'

/** What the member has earned and not picked yet. `open` is the page's `navigation.navigate`. */
export function useBerriesToPick(step: Step, open: WalkNavigate, celebration?: Partial<BerryScreenParams>) {
  const { goOn } = useJoining()
  const { achievements, isLoading, isFetching } = useNewAchievements()
  const hasBerries = achievements.length > 0

  function pick() {
    // The next page already waits below the celebration.
    goOn(step)
    if (!hasBerries) return
    const rewards = achievements.map(({ datoAchievement: { code }, count }) => ({ code, count }))
    open('WalkingChallengeBerryScreen', { rewards, marksAsViewed: true, ...celebration })
  }
  return { hasBerries, isWaiting: !hasBerries && (isLoading || isFetching), pick }
}
