import { useEffect, useState } from 'react'
import { ContactLensCartItemType } from '@/api-sdk/fr/contactLensCart'
import type { ContactLensCorrection } from '@/api-sdk/fr/contactLenses'
import { BaseText, HStack, VStack } from '@/design-system'
import { useHasLargeLetters } from '@/design-system/typography/useHasLargeLetters'
import { useLatest } from '@/foundation/hooks'
import { isDefined } from '@/foundation/isDefined'
import { useT } from '../../../../typed'
import type { FormProps } from './AddSolutionToCartForm'
import { EyeForm } from './EyeForm'
import { boxesOf, choiceOf } from './lensChoice'
import { useChosenLens } from './useChosenLens'

/** One column for each eye, in the order of a prescription. */
export function AddContactLensToCartForm({
  product,
  variation,
  onSelect,
}: FormProps & { variation?: ContactLensCorrection }) {
  const t = useT()
  const [rightEye, setRightEye] = useState(() => choiceOf(product, variation))
  const [leftEye, setLeftEye] = useState(() => choiceOf(product, variation))
  const right = useChosenLens(product, ContactLensCartItemType.RightEye, rightEye)
  const left = useChosenLens(product, ContactLensCartItemType.LeftEye, leftEye)

  const isLookingUp = right.isLookingUp || left.isLookingUp
  const report = useLatest(onSelect)
  useEffect(
    () => report.current(isLookingUp ? undefined : [right.item, left.item].filter(isDefined)),
    [report, isLookingUp, right.item, left.item],
  )

  const isStacked = useHasLargeLetters()
  const isForNeither = !boxesOf(rightEye) && !boxesOf(leftEye)
  return (
    <VStack gap="$px16">
      {variation && isForNeither && <BaseText>{t('contactLens:product.addToCart.whichEye')}</BaseText>}
      <HStack gap="$px16" sx={{ flexDirection: isStacked ? 'column' : 'row' }}>
        <EyeForm
          eye="rightEye"
          lens={right}
          choice={rightEye}
          onChange={setRightEye}
          {...{ product, isStacked }}
        />
        <EyeForm
          eye="leftEye"
          lens={left}
          choice={leftEye}
          onChange={setLeftEye}
          {...{ product, isStacked }}
        />
      </HStack>
    </VStack>
  )
}
