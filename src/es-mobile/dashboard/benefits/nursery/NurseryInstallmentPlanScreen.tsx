import { useNurseryOverview } from '@/api-sdk/es/benefits'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { formatDay } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { DetailsItem } from '../../../screens/DetailsItem'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { useT, type EsScreen } from '../../../typed'
import { planLabels } from './planLabels'

export default function NurseryInstallmentPlanScreen({ route }: EsScreen<'NurseryInstallmentPlan'>) {
  const t = useT()
  const today = useToday()
  const { data, error, isLoading, refetch } = useNurseryOverview()
  const plan = data?.installmentPlans.find(({ id }) => id === route.params.installmentPlanId)
  if (isLoading) return <LoadingScreenContainer />
  if (!plan) return <EsErrorScreen error={error} onPress={refetch} />

  const { name, perMonth, status } = planLabels(plan, today, t)
  const rows = [
    ['Bills', 'amount', perMonth],
    ['Label', 'status', status],
    ['Calendar', 'start', formatDay(plan.startDate, 'date')],
    ['Calendar', 'end', formatDay(plan.endDate, 'date')],
  ] as const
  return (
    <ScreenContainer title={name}>
      {rows.map(([visual, field, value]) =>
        value ? (
          <DetailsItem
            key={field}
            visual={visual}
            title={t(`app:benefits.nursery.plan.${field}`)}
            value={value}
          />
        ) : null,
      )}
    </ScreenContainer>
  )
}
