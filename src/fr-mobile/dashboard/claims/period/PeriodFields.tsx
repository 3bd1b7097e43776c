import { DateInput } from '@/design-system'
import { useT } from '../../../typed'
import { endProblemOf, type TypedPeriod } from './period'

interface Props {
  period: TypedPeriod
  onChange(period: TypedPeriod): void
  startLabel: string
  endLabel: string
  endHelp: string
  showsProblems: boolean
}

export function PeriodFields({ period, onChange, startLabel, endLabel, endHelp, showsProblems }: Props) {
  const t = useT()
  const field = (name: keyof TypedPeriod, problem: ReturnType<typeof endProblemOf>) => ({
    defaultValue: period[name] ?? undefined,
    error: showsProblems && problem ? t(`frShared:period.${problem}`) : undefined,
    onChange: (day?: string) => onChange({ ...period, [name]: day }),
    onIncomplete: () => onChange({ ...period, [name]: null }),
  })
  return (
    <>
      <DateInput label={startLabel} {...field('startDate', period.startDate ? undefined : 'incomplete')} />
      <DateInput label={endLabel} helpText={endHelp} {...field('endDate', endProblemOf(period))} />
    </>
  )
}
