import { useEffect, useState } from 'react'
import { ContactLensCartItemType } from '@/api-sdk/fr/contactLensCart'
import type { ContactLensCorrection, ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { BaseText, HStack, VStack } from '@/design-system'
import { useHasLargeLetters } from '@/design-system/typography/useHasLargeLetters'
import { useLatest } from '@/foundation/hooks'
import { isDefined } from '@/foundation/isDefined'
import { useT } from '../../../../typed'
import type { FormProps } from './AddSolutionToCartForm'
import { EyeForm } from './EyeForm'
import { boxesOf, choiceOf } from './lensChoice'
import { useChosenLens } from './useChosenLens'

function useEye(
  type: ContactLensCartItemType,
  product: ContactLensProduct,
  variation?: ContactLensCorrection,
) {
  const [choice, onChange] = useState(() => choiceOf(product, variation))
  return { choice, onChange, lens: useChosenLens(product, type, choice) }
}

/** One column for each eye, in the order of a prescription. */
export function AddContactLensToCartForm({
  product,
  variation,
  onSelect,
}: FormProps & { variation?: ContactLensCorrection }) {
  const t = useT()
  const right = useEye(ContactLensCartItemType.RightEye, product, variation)
  const left = useEye(ContactLensCartItemType.LeftEye, product, variation)

  const isLookingUp = right.lens.isLookingUp || left.lens.isLookingUp
  const report = useLatest(onSelect)
  useEffect(
    () => report.current(isLookingUp ? undefined : [right.lens.item, left.lens.item].filter(isDefined)),
    [report, isLookingUp, right.lens.item, left.lens.item],
  )

  const isStacked = useHasLargeLetters()
  const isForNeither = !boxesOf(right.choice) && !boxesOf(left.choice)
  return (
    <VStack gap="$px16">
      {variation && isForNeither && <BaseText>{t('contactLens:product.addToCart.whichEye')}</BaseText>}
      <HStack gap="$px16" sx={{ flexDirection: isStacked ? 'column' : 'row' }}>
        <EyeForm eye="rightEye" {...right} {...{ product, isStacked }} />
        <EyeForm eye="leftEye" {...left} {...{ product, isStacked }} />
      </HStack>
    </VStack>
  )
}
