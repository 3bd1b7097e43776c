/*
 * Heads the profile with the avatar, the first name, the streak and the collected berries. Its
 * three queries are independent: each part appears as soon as its own data is there, and one
 * pending section below stands for whatever is still missing. Both numbers are drawn by `Count`,
 * which joins a figure and a picture under one spoken name.
 */
import type { ReactNode } from 'react'
import { useGetPointsQuery } from '@/api-sdk/fr/gamification'
import { useGetWalkStreaksQuery, useGetWalkUserInfoQuery } from '@/api-sdk/fr/walk'
import { BaseText, Emoji, HStack, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { numberWithSpaces } from '../numbers'
import { getStreakData } from '../progress/streak'
import { useT } from '../typed'
import { ImageProfile } from './ImageProfile'

/** Who the member is in the game, how long their streak lasts and what they have picked. */
export function PlayerIdentity({ onChangeAvatar }: { onChangeAvatar(): void }) {
  const t = useT()
  const userInfo = useGetWalkUserInfoQuery()
  const streaks = useGetWalkStreaksQuery()
  const points = useGetPointsQuery({ onlyCollected: true })
  // The same three queries decide whether the pending section is shown and are handed to it. A
  // query added to this component belongs in the list too.
  const needed = [userInfo, streaks, points]
  // Stays undefined until the streaks are loaded. A streak of 0 is a real value and is shown,
  // which is why the condition below compares with `undefined` instead of testing for truth.
  const streak = streaks.data && getStreakData(streaks.data).length
  const berries = points.data?.count
  return (
    <VStack gap="$px12" sx={{ alignItems: 'center', paddingBottom: '$px24' }}>
      <ImageProfile onPress={onChangeAvatar} />
      {userInfo.data?.firstName && (
        <BaseText role="heading" aria-level={1} size="$text500" weight="medium">
          {userInfo.data.firstName}
        </BaseText>
      )}
      <HStack gap="$px16">
        {streak !== undefined && (
          <Count
            name={t('walkingChallenge:stepsScreen.streak', { count: streak })}
            picture={<Emoji visual="🔥" size={24} />}
          >
            <BaseText size="$text400" weight="medium" color="$orange700">
              {streak}
            </BaseText>
          </Count>
        )}
        {berries !== undefined && (
          <Count
            name={t('walkingChallenge:common.berries', { count: berries })}
            picture={<Emoji visual="🫐" size={32} />}
          >
            <BaseText size="$text400" weight="medium" color="$indigo700">
              {numberWithSpaces(berries)}
            </BaseText>
          </Count>
        )}
      </HStack>
      {needed.some(({ data }) => data === undefined) && (
        <VStack sx={{ alignSelf: 'stretch' }}>
          <PendingSection queries={needed} />
        </VStack>
      )}
    </VStack>
  )
}

interface CountProps {
  /** Says what the picture stands for. */
  name: string
  picture: ReactNode
  /**
   * The figure, placed before the picture.
   */
  children: ReactNode
}

/**
 * `accessible` and the label make one element of the group, so a screen reader says the name
 * instead of reading the figure and the emoji apart.
 */
const Count = ({ name, picture, children }: CountProps) => (
  <HStack role="img" accessible aria-label={name} gap="$px4" sx={{ alignItems: 'center' }}>
    {children}
    {picture}
  </HStack>
)
