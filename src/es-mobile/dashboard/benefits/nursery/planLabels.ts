import type { NurseryInstallmentPlan } from '@/api-sdk/es/benefits'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import type { EsT } from '../../../typed'
import { isPlanned } from '../amounts'

export function planLabels(plan: NurseryInstallmentPlan, today: string, t: EsT) {
  const { name, status, monthlyAmount, endDate } = plan
  const state = !isPlanned(plan, today) ? 'inactive' : status === 'active' ? 'active' : 'not_started'
  const amount = formatCentsAmountWithCurrency(monthlyAmount)
  return {
    name: name || t('app:benefits.nursery.shortTitle'),
    status: t(`app:benefits.nursery.payments.status.${state}`),
    until:
      state === 'active' && endDate ? t('app:benefits.nursery.payments.until', { date: endDate }) : undefined,
    perMonth: t('app:benefits.nursery.cardFooter.totalPerMonth', { amount }),
  }
}
