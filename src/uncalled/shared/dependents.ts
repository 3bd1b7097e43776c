import { computeDependentContribution, type Pricing } from '@/shared/common-mobile/family/contribution'
import { getDependentEmojiFromGenderType } from '@/shared/common-mobile/family/dependentEmoji'

/** By two contracts: the member's own and that of their relatives. Their shares are always percentages. */
export function getDependentContributionInCents(
  type: string,
  own?: Pricing | null,
  relatives?: Pricing | null,
) {
  if (!own || !relatives) return 0
  const kind = type === 'primary' || type === 'partner' ? type : 'child'
  const pricing = kind === 'primary' ? own : relatives
  return computeDependentContribution(kind, { ...pricing, participationSchema: null }) ?? 0
}

/** Where nobody's gender is known. A child's picture is the same for all. */
export const getDependentEmojiFromEnrollmentType = (type: string | null | undefined) =>
  type === 'child' ? getDependentEmojiFromGenderType(type, null) : '🧑'
