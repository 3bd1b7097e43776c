import { VStack } from '@/design-system'
import { toRun } from '@/shared/common-mobile/rich-text/tree'
import { formatAmountWithCurrency } from '@/foundation/money'
import { useT, type EsT } from '../../../typed'
import type { Limits } from '../content/content'
import { RichText } from '../content/RichText'
import { TableValues } from '../TableValues'

const TEXTS = 'app:coverage.details'

function limitText({ limit, limitUnit }: Limits, t: EsT) {
  if (limit < 0) return t(`${TEXTS}.noLimit`)
  const amount = formatAmountWithCurrency(limit)
  return t.fromServer(`app:coverage.details.limitPerUnit.${limitUnit}`, { limit: amount }) ?? amount
}

export function CoverageLimits(limits: Limits) {
  const t = useT()
  const { reimbursement, limitInfo, sharedInfo, prescriptionRequired } = limits
  const columns = [
    { title: t(`${TEXTS}.reimbursed`), value: t(`${TEXTS}.reimbursementPercentage`, { reimbursement }) },
    {
      title: t(sharedInfo ? `${TEXTS}.limitShared` : `${TEXTS}.limit`),
      value: limitText(limits, t) + (limitInfo ? '*' : ''),
    },
    // The empty column keeps the two others in their places.
    prescriptionRequired
      ? { title: t(`${TEXTS}.prescription`), value: t(`${TEXTS}.required`) }
      : { title: '', value: '' },
  ]
  return (
    <VStack gap="$px12">
      <TableValues columns={columns} />
      <RichText nodes={limitInfo && ['* ', ...toRun(limitInfo)]} size="size14" color="grey700" />
      <RichText nodes={sharedInfo} />
    </VStack>
  )
}
