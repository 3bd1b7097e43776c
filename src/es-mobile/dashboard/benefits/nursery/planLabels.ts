import type { NurseryInstallmentPlan } from '@/api-sdk/es/benefits'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import type { EsT } from '../../../typed'

export function planLabels({ name, status, monthlyAmount }: NurseryInstallmentPlan, t: EsT) {
  const state = status === 'active' || status === 'not_started' ? status : 'inactive'
  const amount = formatCentsAmountWithCurrency(monthlyAmount)
  return {
    name: name || t('app:benefits.nursery.shortTitle'),
    status: t(`app:benefits.nursery.payments.status.${state}`),
    perMonth: t('app:benefits.nursery.cardFooter.totalPerMonth', { amount }),
  }
}
