import type { Id } from '@/api-sdk/core'

const VARIANTS = ['team', 'reward', 'letsWalk'] as const
export type ShowcaseVariant = (typeof VARIANTS)[number]

const codesOf = (text: string) => Array.from({ length: text.length }, (_, index) => text.charCodeAt(index))

/** The same member always sees the same card. Without a company there is no team to join. */
export function getVariantForUser(
  userId: Id | null | undefined,
  accountName: string | null | undefined,
): ShowcaseVariant {
  if (!accountName) return 'reward'
  const number =
    userId === null || userId === undefined || userId === ''
      ? Math.floor(Math.random() * VARIANTS.length)
      : typeof userId === 'number'
        ? userId
        : codesOf(userId).reduce((sum, code) => sum + code, 0)
  return VARIANTS[Math.abs(number) % VARIANTS.length]!
}
