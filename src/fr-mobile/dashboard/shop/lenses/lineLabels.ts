import type { ContactLensCartItemType } from '@/api-sdk/fr/contactLensCart'
import type { FrTextKey } from '../../../typed'

const labels: Record<ContactLensCartItemType, FrTextKey> = {
  left_eye: 'contactLens:cart.leftEye',
  right_eye: 'contactLens:cart.rightEye',
  solution: 'contactLens:cart.solution',
}

/** Which eye a line is for. The shop may sell things that are newer than the app. */
export const lineLabel = (type: ContactLensCartItemType): FrTextKey =>
  labels[type] ?? 'contactLens:cart.otherProduct'
