import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useMemo, useRef } from 'react'
import type { QueryResult } from '@/api-sdk/core'
import { useGamificationAvatars, type GamificationAvatar } from '@/api-sdk/content/gamification'
import {
  useGetWalkInvitesStatsQuery,
  type WalkLeaderboard,
  type WalkLeaderboardEntry,
} from '@/api-sdk/fr/walk'
import { BaseText, Screen } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { avatarOf } from '../../rewards/avatars/useAvatar'
import { useT } from '../../typed'
import { InviteBanner } from './InviteBanner'
import { LeaderboardTableRow } from './LeaderboardTableRow'
import { firstRowInView, invitationRow } from './rows'

/** `place` names the press for the tracking. */
export type OpenPlayer = (entry: WalkLeaderboardEntry, place: string) => void

interface Row {
  entry: WalkLeaderboardEntry
  datoAvatar?: GamificationAvatar
}

interface Props {
  /** None when the member's company has no league. */
  leaderboard?: WalkLeaderboard
  leaderboards: QueryResult<unknown>
  hasFooter: boolean
  openPlayer: OpenPlayer
  openCrown(appUserId: string): void
  onInvite(): void
}

const NOBODY: WalkLeaderboardEntry[] = []

/** Everybody in the league, by rank. It opens at the member's own row. */
export function LeaderboardTable(props: Props) {
  const { leaderboard, leaderboards, hasFooter, openPlayer, openCrown, onInvite } = props
  const t = useT()
  const list = useRef<FlashListRef<Row>>(null)
  const pull = useRefresh('walk_leaderboard', [leaderboards])
  const datoAvatars = useGamificationAvatars({}).data
  const inviters = useGetWalkInvitesStatsQuery().data?.topInviters

  const entries = leaderboard?.entries ?? NOBODY
  const rows = useMemo(
    () =>
      entries.map((entry): Row => ({ entry, datoAvatar: avatarOf(datoAvatars, entry.avatarCharacterId) })),
    [entries, datoAvatars],
  )
  const selfIndex = entries.findIndex(({ isSelf }) => isSelf)
  const index = firstRowInView(selfIndex)
  const bannerRow = invitationRow(entries.length, selfIndex)

  const shownIndex = useRef(index)
  useEffect(() => {
    if (shownIndex.current === index) return
    shownIndex.current = index
    void list.current?.scrollToIndex({ index, animated: false })
  }, [index])

  const banner = <InviteBanner leaderboard={leaderboard} onInvite={onInvite} />
  const outdated = leaderboards.error ? t('walkingChallenge:leaderboardScreen.notRefreshed') : undefined
  return (
    <Screen.FlashList
      {...pull}
      scrollRef={list}
      data={rows}
      initialScrollIndex={index}
      keyExtractor={({ entry }, at) => `${at}-${entry.stepsCount}`}
      getItemType={(_, at) => (at === bannerRow ? 'invitation' : 'player')}
      extraData={inviters}
      renderItem={({ item, index: at }) => (
        <>
          {at === bannerRow && banner}
          <LeaderboardTableRow
            {...item}
            hasCrown={inviters?.some(({ appUserId }) => appUserId === item.entry.appUserId)}
            onPress={() => openPlayer(item.entry, 'leaderboard_profile_click')}
            onCrownPress={() => openCrown(item.entry.appUserId)}
          />
        </>
      )}
      ListHeaderComponent={
        outdated || leaderboards.isIncomplete ? (
          <Screen.Wrapper>
            <IncompleteNotice message={outdated} onRetry={leaderboards.refetch} />
          </Screen.Wrapper>
        ) : null
      }
      ListEmptyComponent={
        <BaseText align="center" color="grey700" sx={{ padding: '$px24' }}>
          {t('walkingChallenge:leaderboardScreen.empty')}
        </BaseText>
      }
      ListFooterComponent={hasFooter ? banner : null}
      showsVerticalScrollIndicator={false}
      // A browser would keep twice as many rows in the page as the screen shows.
      drawDistance={200}
      maxItemsInRecyclePool={3}
      maintainVisibleContentPosition={STAYS_PUT}
    />
  )
}

// Or the list would hold on to its rows while the ranking changes around them.
const STAYS_PUT = { disabled: true }
