import { useState } from 'react'
import { useGamificationAvatars } from '@/api-sdk/content/gamification'
import { useListCharityContributionsByCodeQuery } from '@/api-sdk/fr/gamification'
import { A, Box, HStack, List, ListItem } from '@/design-system'
import { newestFirst } from '@/foundation/dates'
import { useNow } from '@/foundation/today'
import { prettyRelativeDate } from '@/shared/clinic/dates'
import { avatarOf } from '../../rewards/avatars/useAvatar'
import { AvatarThumbnail } from '../../rewards/avatars/AvatarThumbnail'
import { KivoBerriesPill } from '../../rewards/KivoBerriesPill'
import { useT } from '../../typed'

const SHOWN_AT_FIRST = 4

/** Who has given berries to a charity, the latest first. */
export function Contributors({ charityCode }: { charityCode: string }) {
  const t = useT()
  const now = useNow()
  const [isExpanded, setIsExpanded] = useState(false)
  const avatars = useGamificationAvatars({}).data
  const contributions = useListCharityContributionsByCodeQuery(charityCode).data
  if (!contributions?.totalCount) return null

  const { items, totalCount } = contributions
  const newest = [...items].sort((a, b) => newestFirst(a.lastContributedAt, b.lastContributedAt))
  return (
    <Box>
      <List.Header title={t('walkingChallenge:charityScreen.contributors.title', { count: totalCount })} />
      {newest
        .slice(0, isExpanded ? undefined : SHOWN_AT_FIRST)
        .map(({ playerName, avatarCharacterId, amount, lastContributedAt }, index) => (
          <HStack key={index} gap="$px12" sx={{ alignItems: 'center' }}>
            <Box sx={{ flex: 1 }}>
              <ListItem
                title={playerName ?? t('walkingChallenge:charityScreen.contributors.anonymous')}
                subtitle={prettyRelativeDate(lastContributedAt, now)}
                decorProps={{
                  type: 'custom',
                  component: <AvatarThumbnail datoAvatar={avatarOf(avatars, avatarCharacterId)} />,
                }}
              />
            </Box>
            <Box>
              <KivoBerriesPill amount={amount} size="small" shadowSetting="sm" />
            </Box>
          </HStack>
        ))}
      {totalCount > SHOWN_AT_FIRST && (
        <Box sx={{ alignItems: 'center' }}>
          <A onPress={() => setIsExpanded(!isExpanded)}>
            {t(`walkingChallenge:charityScreen.contributors.${isExpanded ? 'hide' : 'seeAll'}`)}
          </A>
        </Box>
      )}
    </Box>
  )
}
