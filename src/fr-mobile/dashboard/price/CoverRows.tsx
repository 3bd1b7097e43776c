import { Box, ListItem } from '@/design-system'
import { isPrimary } from '../../policy/enrollment'
import { policyIsAni } from '../../policy/policyRules'
import { useOpen, useT } from '../../typed'
import { LeaveRow } from '../leaving/unpaid-leave/LeaveRow'
import { OptionRow } from './OptionRow'
import type { Cover } from './useCover'

interface Props {
  cover: Cover
  /** The screen that tells what each person costs. */
  prices?: 'EmployeePricesInfoModal' | 'IndividualPricesInfoModal'
}

/**
 * The option, and the ways on: what is covered, what a relative would cost whom the holder adds, and what keeps the
 * cover alive without a salary: the proofs after a job, the mandate of an unpaid leave.
 */
export function CoverRows({ cover, prices }: Props) {
  const t = useT()
  const open = useOpen()
  const isHolder = isPrimary(cover.member)
  const openPrices = prices && isHolder ? open(prices) : undefined
  const openProofs = isHolder && policyIsAni(cover.policy) ? open('AniDashboard') : undefined
  return (
    <Box>
      {openProofs && (
        <ListItem
          decorProps={{ type: 'icon', visual: 'Document', size: 'size32' }}
          title={t('app:coverRows.proofs.title')}
          subtitle={t('app:coverRows.proofs.subtitle')}
          onPress={openProofs}
        />
      )}
      {isHolder && <LeaveRow policy={cover.policy} />}
      <OptionRow cover={cover} />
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
