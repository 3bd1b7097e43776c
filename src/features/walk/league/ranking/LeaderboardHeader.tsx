import { useGamificationAvatars } from '@/api-sdk/content/gamification'
import type { WalkLeaderboard } from '@/api-sdk/fr/walk'
import { Box, Screen, Tag } from '@/design-system'
import { RoundedView } from '@/shared/common-mobile/screens/RoundedView'
import { WalkLeaderboardHeaderAvatar } from '../../rewards/avatars/WalkLeaderboardHeaderAvatar'
import { RotatingStar } from '../../rewards/RotatingStar'
import { useT } from '../../typed'
import { getRemainingDurationMessage, subtitleKey } from './countdown'
import type { OpenPlayer } from './LeaderboardTable'

const PODIUM_HEIGHT = 120
const STAR = 360

const SMALLER = 0.8
/** Counted in their own, smaller points. */
const beside = { scale: SMALLER, translateX: 85 / SMALLER, translateY: 20 / SMALLER }

/** By their place in the list. The first is drawn last, in front of the others. */
const PLACES = [
  { index: 1, ...beside, translateX: -beside.translateX },
  { index: 2, ...beside },
  { index: 0 },
]

interface Props {
  leaderboard?: WalkLeaderboard
  hasPodium: boolean
  week: number
  weekProgressFrozen: boolean
  openPlayer: OpenPlayer
}

export function LeaderboardHeader({ leaderboard, hasPodium, week, weekProgressFrozen, openPlayer }: Props) {
  const t = useT()
  const datoAvatars = useGamificationAvatars({}).data
  const leagueName = leaderboard?.leagueName
  const isOver = week !== 0 || weekProgressFrozen
  return (
    <>
      {hasPodium && (
        <>
          <RoundedView direction="top">
            <Box sx={{ height: PODIUM_HEIGHT, alignItems: 'center' }}>
              <RotatingStar size={STAR} style={{ position: 'absolute', top: (PODIUM_HEIGHT - STAR) / 2 }} />
            </Box>
          </RoundedView>
          <Box
            sx={{
              // The second and the third reach down over the title's ground.
              zIndex: 1,
              height: PODIUM_HEIGHT,
              marginTop: -PODIUM_HEIGHT,
              alignItems: 'center',
              justifyContent: 'center',
            }}
          >
            {PLACES.map(({ index, ...place }) => {
              const entry = leaderboard?.entries[index]
              return (
                <WalkLeaderboardHeaderAvatar
                  key={index}
                  withName
                  datoAvatars={datoAvatars}
                  entry={entry}
                  onPress={entry && (() => openPlayer(entry, 'leaderboard_podium_profile_click'))}
                  {...place}
                />
              )
            })}
          </Box>
        </>
      )}
      <Box sx={{ backgroundColor: 'white', paddingTop: '$px16' }}>
        <Screen.Title
          centered
          title={
            leagueName
              ? t('walkingChallenge:leaderboardScreen.titleWithLeagueName', { leagueName })
              : t('walkingChallenge:leaderboardScreen.title')
          }
          subtitle={t(subtitleKey(week, weekProgressFrozen))}
          footer={
            <Tag icon="Calendar" color="warning" highContrast style={{ marginTop: 8 }}>
              {isOver
                ? t('walkingChallenge:leaderboardScreen.pastWeekLeaderboard.countdownPillMessage')
                : getRemainingDurationMessage({ t })}
            </Tag>
          }
        />
      </Box>
    </>
  )
}
