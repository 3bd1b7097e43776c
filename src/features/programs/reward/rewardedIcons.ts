/*
 * Picks the icons that finished programmes have earned. A programme gives its icon if the app has
 * it and an achievement bears its code; otherwise flatMap drops it. Two programmes with one icon
 * give it twice.
 */
import type { MemberAchievement } from '@/api-sdk/fr/gamification'
import { isAppIcon, type AppIconName } from '@/shared/common-mobile/app-icon/appIcons'
import type { HealthProgram } from '../program/HealthProgram'

type Reward = Pick<HealthProgram, 'iconCode' | 'achievementCode'>

/** Those of the finished programmes, in the order of the programmes. */
export const getRewardedIcons = (
  programs: readonly Reward[],
  achievements: readonly MemberAchievement[],
): AppIconName[] =>
  programs.flatMap(({ iconCode, achievementCode }) =>
    isAppIcon(iconCode) && achievements.some(({ definition }) => definition.code === achievementCode)
      ? iconCode
      : [],
  )
