import { Button, DateInput } from '@/design-system'
import { useForm } from '../../forms/useForm'
import { StepPage } from '../../screens/StepPage'
import { birthDateProblem, type BirthDateRule } from '../ages'
import { useT } from './typed'

const TEXTS = 'userProfile:profile.addDependent.birthDate'

interface Props {
  firstName?: string
  birthDate?: string
  rule: BirthDateRule
  /** `getDependentAge`, unless given. */
  ageOf?(day: string): number
  /** The press adds the person, with no confirmation after it. */
  isLast?: boolean
  /** Gets "yyyy-mm-dd". */
  onSubmit(birthDate: string): void
}

export function BirthDatePage({ firstName = '', birthDate, rule, ageOf, isLast, onSubmit }: Props) {
  const t = useT()
  const form = useForm<{ day: string | null | undefined }>({
    initialValues: { day: birthDate },
    rules: {
      day(day) {
        const problem = birthDateProblem(day, rule, ageOf)
        return problem && t(`${TEXTS}.errorBirthDate${problem}`)
      },
    },
    onSubmit: ({ day }) => day && onSubmit(day),
  })
  return (
    <StepPage
      emoji="🎈"
      title={t(`${TEXTS}.title`, { firstName })}
      footer={
        <Button onPress={form.submit}>
          {isLast
            ? t(`${TEXTS}.buttonAdd`, { firstName })
            : t('userProfile:profile.addDependent.continueForm')}
        </Button>
      }
    >
      <DateInput {...form.date('day')} label={t(`${TEXTS}.label`)} onSubmitEditing={form.submit} />
    </StepPage>
  )
}
