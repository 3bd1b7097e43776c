import { Box, ListItem } from '@/design-system'
import { isPrimary } from '../../policy/enrollment'
import { useOpen, useT } from '../../typed'
import { OptionRow } from './OptionRow'
import type { Cover } from './useCover'

interface Props {
  cover: Cover
  optionCost: number
  /** The screen that tells what each person costs. */
  prices?: 'EmployeePricesInfoModal' | 'IndividualPricesInfoModal'
}

/** The option, and the ways on: what is covered, and what a relative would cost whom the holder adds. */
export function CoverRows({ cover, optionCost, prices }: Props) {
  const t = useT()
  const open = useOpen()
  const openPrices = prices && isPrimary(cover.member) ? open(prices) : undefined
  return (
    <Box>
      <OptionRow cover={cover} optionCost={optionCost} />
      <ListItem
        decorProps={{ type: 'icon', visual: 'HeartCheck', size: 'size32' }}
        title={t('app:coverRows.guarantees')}
        onPress={open('Coverage')}
      />
      {openPrices && (
        <ListItem
          decorProps={{ type: 'icon', visual: 'PersonAdd', size: 'size32' }}
          title={t('app:coverRows.prices.title')}
          subtitle={t('app:coverRows.prices.subtitle')}
          onPress={openPrices}
        />
      )}
    </Box>
  )
}
