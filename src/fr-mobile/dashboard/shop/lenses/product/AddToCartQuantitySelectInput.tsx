import { SelectInput, type SelectInputProps } from '@/design-system'
import { useT } from '../../../../typed'

interface Props extends Omit<SelectInputProps<number>, 'items'> {
  min?: number
  max: number
  /** For the list of quantities. */
  formatLabel?(quantity: number): string
  /** The closed field has room for the quantity alone. */
  isNarrow?: boolean
}

/** How many boxes or bottles. */
export function AddToCartQuantitySelectInput({ min = 1, max, formatLabel, isNarrow, ...select }: Props) {
  const t = useT()
  const items = Array.from({ length: Math.max(max - min + 1, 0) }, (_, index) => {
    const value = min + index
    return { value, label: formatLabel?.(value), activeLabel: isNarrow ? String(value) : undefined }
  })
  return (
    <SelectInput
      {...select}
      items={items}
      iOSOnlySaveButtonLabel={t('contactLens:product.addToCart.applyQuantity')}
    />
  )
}
