import type { ContactLensCartItemType } from '@/api-sdk/fr/contactLensCart'
import type { FrTextKey } from '../../../typed'

/** Which eye a line is for. */
export const lineLabels: Record<ContactLensCartItemType, FrTextKey> = {
  left_eye: 'contactLens:cart.leftEye',
  right_eye: 'contactLens:cart.rightEye',
  solution: 'contactLens:cart.solution',
}
