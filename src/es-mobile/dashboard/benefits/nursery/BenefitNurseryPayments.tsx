import { useNurseryOverview } from '@/api-sdk/es/benefits'
import { EmptyPlaceholder, ListItem, Spacer } from '@/design-system'
import { useToday } from '@/foundation/today'
import { LoadingList } from '@/shared/common-mobile/screens/LoadingList'
import { InlineError } from '../../../screens/InlineError'
import { useOpen, useT } from '../../../typed'
import { BenefitCardNurseryPaymentsFooter } from '../cardFooters'
import { planLabels } from './planLabels'

export function BenefitNurseryPayments() {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const { data, isError, refetch } = useNurseryOverview()
  if (!data)
    return isError ? <InlineError onPress={refetch} /> : <LoadingList label={t('app:payments.loading')} />
  if (!data.installmentPlans.length)
    return (
      <EmptyPlaceholder icon={{ visual: 'BabyBottle' }} title={t('app:benefits.nursery.payments.empty')} />
    )
  return (
    <>
      <BenefitCardNurseryPaymentsFooter />
      <Spacer size="$px16" />
      {data.installmentPlans.map((plan, index) => {
        const { name, perMonth, status, until = status } = planLabels(plan, today, t)
        return (
          <ListItem
            key={index}
            title={name}
            subtitle={`${perMonth} • ${until}`}
            onPress={plan.id ? open('NurseryInstallmentPlan', { installmentPlanId: plan.id }) : undefined}
          />
        )
      })}
    </>
  )
}
