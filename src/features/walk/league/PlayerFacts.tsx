import { useGamificationAvatars } from '@/api-sdk/content/gamification'
import { useGetWalkStreaksQuery, type WalkLeaderboardEntry } from '@/api-sdk/fr/walk'
import { Box, Emoji, HeadingNext, List, ListItem, VStack } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { getLeagueWeekName, isWeekLeagueFrozen } from '../calendar'
import { numberWithSpaces } from '../numbers'
import { getStreakData } from '../progress/streak'
import { avatarFrame } from '../rewards/avatars/frame'
import { avatarOf } from '../rewards/avatars/useAvatar'
import { useT } from '../typed'

const SIDE = 160

interface Props {
  entry: WalkLeaderboardEntry
  /** Of the league that the entry is from. */
  week: number
}

/** Who somebody is in the league, and how they walk. */
export function PlayerFacts({ entry, week }: Props) {
  const t = useT()
  const language = useLanguage()
  // The streak is today's, which an earlier week knows nothing of.
  const isThisWeek = week === 0
  const avatar = avatarOf(useGamificationAvatars({}).data, entry.avatarCharacterId)
  const streaks = useGetWalkStreaksQuery({ appUserId: entry.appUserId }, { enabled: isThisWeek })
  const { position, stepsCount } = entry
  const facts = [
    [t('walkingChallenge:otherPlayer.rank'), stepsCount ? position : '?'],
    [t('walkingChallenge:otherPlayer.steps'), stepsCount ? numberWithSpaces(stepsCount) : '?'],
    ...(isThisWeek && streaks.data
      ? [[t('walkingChallenge:otherPlayer.streak'), getStreakData(streaks.data).length] as const]
      : []),
  ] as const
  return (
    <VStack gap="$px12">
      <VStack gap="$px12" sx={{ alignItems: 'center' }}>
        <Box sx={{ ...avatarFrame(SIDE), borderRadius: 64 }}>
          {avatar ? (
            <DatoImage image={avatar.portraitImage} width={SIDE} height={SIDE} contentFit="fill" />
          ) : (
            <Emoji visual="👟" size={96} />
          )}
        </Box>
        <HeadingNext level="h1" size="md" align="center">
          {entry.name || '?'}
        </HeadingNext>
      </VStack>
      <Box>
        <List.Header title={getLeagueWeekName(week, language, t, !week && isWeekLeagueFrozen())} />
        {facts.map(([title, fact]) => (
          <ListItem key={title} size="md" title={title} optionProps={{ type: 'text', text: fact }} />
        ))}
        {isThisWeek && !streaks.data && <PendingSection queries={[streaks]} />}
      </Box>
    </VStack>
  )
}
