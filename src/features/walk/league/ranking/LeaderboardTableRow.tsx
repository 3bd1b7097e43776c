import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import type { GamificationAvatar } from '@/api-sdk/content/gamification'
import type { WalkLeaderboardEntry } from '@/api-sdk/fr/walk'
import { BaseText, colors, Emoji, PressArea } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { numberWithSpaces } from '../../numbers'
import { AVATAR_SIZE, AvatarThumbnail } from '../../rewards/avatars/AvatarThumbnail'
import { useT } from '../../typed'

const MEDALS = ['#FFC38D', '#DBE2F4', '#CBA082']
const UNKNOWN = '?'
const RANK_WIDTH = 60

interface RowProps {
  entry: WalkLeaderboardEntry
  datoAvatar?: GamificationAvatar
  hasCrown?: boolean
  onPress(): void
  onCrownPress(): void
}

export function LeaderboardTableRow({ entry, datoAvatar, hasCrown, onPress, onCrownPress }: RowProps) {
  const { appUserId, isSelf, name, position, stepsCount } = entry
  return (
    <View>
      <PressArea onPress={onPress} style={[styles.row, isSelf && styles.own]}>
        <BaseText
          align="center"
          size={position >= 100_000 ? 'size12' : 'size14'}
          numberOfLines={1}
          style={styles.rank}
        >
          {stepsCount ? position : UNKNOWN}
        </BaseText>
        <LeaderboardAvatar entry={entry} datoAvatar={datoAvatar} />
        <BaseText weight={isSelf ? 'medium' : 'regular'} numberOfLines={1} style={styles.name}>
          {name || UNKNOWN}
        </BaseText>
        <BaseText align="right" numberOfLines={1} style={styles.steps}>
          {stepsCount ? numberWithSpaces(stepsCount) : UNKNOWN}
        </BaseText>
      </PressArea>
      {/* Beside the row and not in it: buttons don't nest. */}
      {hasCrown && <Crown appUserId={appUserId} onPress={onCrownPress} />}
      <View style={styles.divider} />
    </View>
  )
}

function LeaderboardAvatar({ entry, datoAvatar }: Pick<RowProps, 'entry' | 'datoAvatar'>) {
  const medal = entry.stepsCount ? MEDALS[entry.position - 1] : undefined
  return (
    <View>
      <AvatarThumbnail datoAvatar={datoAvatar} />
      {medal && <View style={[styles.medal, { backgroundColor: medal }]} />}
    </View>
  )
}

function Crown({ appUserId, onPress }: { appUserId: string; onPress(): void }) {
  const t = useT()
  const { trackEvent } = useTracking()
  // The list hands a row that has left the screen on to another player.
  useEffect(
    () => trackEvent({ name: 'button_viewed', properties: { name: 'walk_crown', context: appUserId } }),
    [appUserId, trackEvent],
  )
  return (
    <PressArea
      aria-label={t('walkingChallenge:leaderboardScreen.crown')}
      hitSlop={6}
      onPress={onPress}
      style={styles.crown}
    >
      <Emoji visual="👑" size="size32" />
    </PressArea>
  )
}

const tabular = ['tabular-nums' as const]
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 64, marginHorizontal: 8, paddingRight: 8 },
  own: { backgroundColor: colors.action50, borderRadius: 12 },
  rank: { width: RANK_WIDTH, fontVariant: tabular },
  name: { flex: 1, marginLeft: 12 },
  steps: { width: 100, fontVariant: tabular },
  medal: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: colors.white,
  },
  // On the upper right corner of the avatar.
  crown: {
    position: 'absolute',
    left: 8 + RANK_WIDTH + AVATAR_SIZE - 16,
    top: (64 - AVATAR_SIZE) / 2 - 16,
    transform: [{ rotate: '30deg' }],
  },
  divider: { width: '90%', height: 1, alignSelf: 'center', backgroundColor: colors.grey50 },
})
