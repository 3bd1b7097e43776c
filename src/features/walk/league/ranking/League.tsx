import { useReducer, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { Box, Button, Screen } from '@/design-system'
import { useInterval } from '@/foundation/hooks'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { isWeekLeagueFrozen } from '../../calendar'
import { useT, type WalkNavigate } from '../../typed'
import { useLeague } from '../useLeague'
import { LeaderboardHeader } from './LeaderboardHeader'
import { LeaderboardNav } from './LeaderboardNav'
import { LeaderboardTable, type OpenPlayer } from './LeaderboardTable'
import { WalkingChallengeWeekSelectionModal } from './WalkingChallengeWeekSelectionModal'

const REDRAW_MS = 30_000
/** Below it, the podium would leave no room for the member's own row. */
const LEAST_HEIGHT_FOR_PODIUM = 640

interface Props {
  /** A screen hands on its `navigation.navigate`. */
  open: WalkNavigate
  /** While the member is still joining, the league only leads on. */
  onContinue?(): void
}

/** The league of a week: its podium, and everybody by their steps. */
export function League({ open, onContinue }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { height, fontScale } = useWindowDimensions()
  const [week, setWeek] = useState(0)
  const [isChoosingWeek, setIsChoosingWeek] = useState(false)
  // The countdown and the hours without a ranking follow the clock. A past week stands still.
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  useInterval(redraw, week ? null : REDRAW_MS)
  const weekProgressFrozen = isWeekLeagueFrozen()

  const { leaderboards, leaderboard } = useLeague(week)

  const onInvite = () => open('WalkingChallengeGuidedInviteScreen')
  /** From the podium or from a row. */
  const openPlayer: OpenPlayer = ({ appUserId, isSelf, position }, name) => {
    trackEvent({ name: 'button_clicked', properties: { name, user_id: appUserId, index: position } })
    if (isSelf) open('PlayerProfileScreen')
    else open('OtherPlayerProfileScreen', { appUserId, week })
  }
  function openCrown(appUserId: string) {
    trackEvent({ name: 'button_clicked', properties: { name: 'walk_crown', context: appUserId } })
    open('WalkingChallengeTopInviterModal')
  }

  return (
    <Screen.Container>
      <Screen.Gradient variant="indigo-to-pink-fullscreen" />
      <LeaderboardNav
        isOnboarding={Boolean(onContinue)}
        onWeekSelection={() => setIsChoosingWeek(true)}
        {...{ week, weekProgressFrozen, onInvite }}
      />
      <LeaderboardHeader
        hasPodium={height / fontScale >= LEAST_HEIGHT_FOR_PODIUM}
        {...{ leaderboard, openPlayer, week, weekProgressFrozen }}
      />
      <Box sx={{ flex: 1, backgroundColor: 'white' }}>
        {leaderboards.data ? (
          <LeaderboardTable
            // Another week is another list, which opens at the member's own row again.
            key={week}
            hasFooter={!week && !weekProgressFrozen}
            {...{ leaderboard, leaderboards, openPlayer, openCrown, onInvite }}
          />
        ) : (
          <Screen.Wrapper>
            <PendingSection queries={[leaderboards]} />
          </Screen.Wrapper>
        )}
      </Box>
      {onContinue && (
        <Screen.FixedActionArea>
          <Button size="lg" onPress={onContinue}>
            {t('walkingChallenge:common.continue')}
          </Button>
        </Screen.FixedActionArea>
      )}
      <WalkingChallengeWeekSelectionModal
        isVisible={isChoosingWeek}
        onClose={(chosen) => {
          setWeek(chosen)
          setIsChoosingWeek(false)
        }}
        {...{ week, weekProgressFrozen }}
      />
    </Screen.Container>
  )
}
