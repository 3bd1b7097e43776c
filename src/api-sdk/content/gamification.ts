// What the game's codes stand for: names, texts, pictures and prices, as the editors keep them.
import { contentQuery, makeValidateArrayFunc, makeValidateFunc } from './contentQuery'
import {
  maybe,
  nullable,
  number,
  optional,
  record,
  text,
  wholeList,
  type Field,
  type ValueOf,
} from './fields'
import { structuredText } from './structuredText'
import { contentColor, contentImage } from './values'

const achievement = record({
  code: text,
  description: text,
  id: text,
  image: nullable(contentImage),
  name: text,
  /** Berries, each time that it is earned. */
  points: number,
})
export type GamificationAchievement = ValueOf<typeof achievement>

const avatar = record({
  bodyImage: contentImage,
  code: text,
  description: text,
  id: text,
  name: text,
  /** 0 or none is a free one. What another costs is up to the store. */
  points: nullable(number),
  portraitImage: contentImage,
})
export type GamificationAvatar = ValueOf<typeof avatar>

const badge = record({
  id: text,
  badgeType: text,
  title: text,
  description: text,
  image: contentImage,
  /** Shown until the badge is earned. Without it, the badge doesn't show until then. */
  imageNotReached: optional(contentImage),
})
export type GamificationBadge = ValueOf<typeof badge>

const charity = record({
  id: text,
  code: text,
  title: text,
  charityName: text,
  image: contentImage,
  logo: contentImage,
  /** In berries. */
  goal: number,
  /** What they stand for, in euros. */
  amount: number,
  charityDescription: structuredText,
  importantParagraph: structuredText,
  usageParagraph: structuredText,
  trustParagraph: structuredText,
})
export type GamificationCharity = ValueOf<typeof charity>

const voucher = record({
  id: text,
  code: text,
  name: text,
  description: text,
  /** In euros. */
  value: number,
  color: contentColor,
  usage: optional(text),
})
export type GamificationVoucher = ValueOf<typeof voucher>

const milestone = record({
  code: text,
  didYouKnow: optional(text),
  name: text,
  image: contentImage,
  /** Berries that each member may take once the milestone is reached. */
  pointsRewardFollowingTheMilestone: maybe(number),
})
export type WalkCollectiveChallengeMilestone = ValueOf<typeof milestone>

const collectiveChallenge = record({
  id: text,
  title: text,
  milestoneNamePlural: text,
  code: text,
  /** From the start line to the target. */
  milestones: wholeList(milestone),
  introImage: contentImage,
  introPunchline: text,
  introDiscover: text,
})
export type WalkCollectiveChallenge = ValueOf<typeof collectiveChallenge>

export const validateGamificationAchievements = makeValidateArrayFunc(
  achievement,
  'allGamificationAchievements',
)
export const validateGamificationAvatars = makeValidateArrayFunc(avatar, 'allGamificationAvatars')
export const validateGamificationBadges = makeValidateArrayFunc(badge, 'allGamificationBadges')
export const validateGamificationCharities = makeValidateArrayFunc(charity, 'allGamificationCharities')
export const validateGamificationVouchers = makeValidateArrayFunc(voucher, 'allGamificationVouchers')
export const validateWalkCollectiveChallenge = makeValidateFunc(
  collectiveChallenge,
  'walkCollectiveChallenge',
)

/** All records of one kind. */
const everyRecord = <Value>(kind: string, field: Field<Value>, validate: (value: unknown) => Value[]) =>
  contentQuery({
    operation: `getGamification${kind}`,
    key: `gamification${kind}`,
    variables: {},
    root: `allGamification${kind}`,
    field,
    validate,
  })
export const useGamificationAchievements = everyRecord(
  'Achievements',
  achievement,
  validateGamificationAchievements,
)
export const useGamificationAvatars = everyRecord('Avatars', avatar, validateGamificationAvatars)
export const useGamificationBadges = everyRecord('Badges', badge, validateGamificationBadges)
export const useGamificationCharities = everyRecord('Charities', charity, validateGamificationCharities)
export const useGamificationVouchers = everyRecord('Vouchers', voucher, validateGamificationVouchers)

export const useWalkCollectiveChallenge = contentQuery({
  operation: 'getWalkCollectiveChallenge',
  key: 'walkCollectiveChallenge',
  variables: { code: 'code' },
  root: 'walkCollectiveChallenge',
  field: collectiveChallenge,
  validate: validateWalkCollectiveChallenge,
})
