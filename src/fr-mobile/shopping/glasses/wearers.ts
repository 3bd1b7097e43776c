import { isSameId, type Id } from '@/api-sdk/core'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import type { EyewearBeneficiaryEligibility } from '@/api-sdk/fr/glassesOrders'
import { getAge } from '@/foundation/dates'

export type Family = readonly EyewearBeneficiaryEligibility[]

/** Who wears such frames. `grownUpIds` are those of `useGrownUps`: such children wear adults' frames too. */
export const isMeantFor = (
  { forKid }: Pick<EyewearFrame, 'forKid'>,
  { type, userId }: Family[number],
  grownUpIds: readonly Id[],
) => (type === 'child') === forKid || (!forKid && grownUpIds.some((id) => isSameId(id, userId)))

export const mayOrder = ({ canSubmitOrder }: Family[number]) => canSubmitOrder

/** From then on, many need lenses for near and far, which can't be ordered here. */
const FIRST_PROGRESSIVES = 40

export const mayNeedProgressives = (birthDate: string | null | undefined, today: string) =>
  !!birthDate && getAge(birthDate, today) >= FIRST_PROGRESSIVES
