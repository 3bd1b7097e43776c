import type { ContactLensProduct, CorrectionType } from '@/api-sdk/fr/contactLenses'
import { A, BaseText, Box, HeadingNext, SelectInput, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { correctionLabel, formatCorrection } from '../corrections'
import { AddToCartQuantitySelectInput } from './AddToCartQuantitySelectInput'
import { boxesOf, typesToChoose, withValue, type EyeChoice } from './lensChoice'
import type { useChosenLens } from './useChosenLens'
import { useQuantityLabel } from './useQuantityLabel'

interface Props {
  product: ContactLensProduct
  eye: 'leftEye' | 'rightEye'
  choice: EyeChoice
  lens: ReturnType<typeof useChosenLens>
  /** Below the other eye, not beside it. */
  isStacked: boolean
  onChange(choice: EyeChoice): void
}

export function EyeForm({ product, eye, choice, lens, isStacked, onChange }: Props) {
  const t = useT()
  const formatLabel = useQuantityLabel(product.price)
  const title = t(`contactLens:cart.${eye}`)
  const nameOf = (label: string) => `${label}, ${title}`
  const quantity = t('contactLens:product.addToCart.quantity')
  return (
    <Box role="group" aria-label={title} sx={isStacked ? {} : { flex: 1 }}>
      <VStack gap="$px12">
        <HeadingNext level="h2" size="xs">
          {title}
        </HeadingNext>
        {typesToChoose(product).map((type) => (
          <AddToCartVariationSelectInput
            key={type}
            {...{ product, type, nameOf }}
            value={choice.values[type]}
            onChange={(value) => onChange(withValue(choice, type, value))}
          />
        ))}
        <AddToCartQuantitySelectInput
          label={quantity}
          aria-label={nameOf(quantity)}
          isNarrow
          min={0}
          max={product.maxQuantityToOrder}
          value={boxesOf(choice)}
          onChange={(boxes) => onChange({ ...choice, boxes })}
          formatLabel={formatLabel}
        />
        <LensProblem lens={lens} />
      </VStack>
    </Box>
  )
}

interface SelectProps {
  product: ContactLensProduct
  type: CorrectionType
  value: string | number | null | undefined
  nameOf(label: string): string
  onChange(value: string | number): void
}

/** The values of one kind in which a lens is made. */
function AddToCartVariationSelectInput({ product, type, value, nameOf, onChange }: SelectProps) {
  const t = useT()
  const label = correctionLabel(type, t)
  return (
    <SelectInput
      label={label}
      aria-label={nameOf(label)}
      placeholder={t('contactLens:product.addToCart.choose')}
      iOSOnlySaveButtonLabel={t('contactLens:product.addToCart.applyQuantity')}
      items={(product.corrections?.[type] ?? []).map((made) => ({
        value: made,
        label: formatCorrection(type, { [type]: made }, t),
      }))}
      value={value}
      onChange={onChange}
    />
  )
}

function LensProblem({ lens: { problem, isUnfinished, lookUpAgain } }: Pick<Props, 'lens'>) {
  const t = useT()
  const text = { size: 'size14' } as const
  if (isUnfinished)
    return (
      <BaseText {...text} color="grey700">
        {t('contactLens:product.addToCart.unfinished')}
      </BaseText>
    )
  if (!problem) return null
  return (
    <VStack gap="$px4">
      <BaseText {...text} role="alert" color="negative700">
        {t(`contactLens:product.addToCart.${problem}`)}
      </BaseText>
      {problem === 'notFound' && (
        <A {...text} onPress={() => void lookUpAgain()}>
          {t('app:cta.retry')}
        </A>
      )}
    </VStack>
  )
}
