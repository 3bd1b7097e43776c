import { Button, TextInput, VStack } from '@/design-system'
import { requiredField } from '@/foundation/validation'
import { useForm } from '../../forms/useForm'
import { StepPage } from '../../screens/StepPage'
import type { Sex } from './feature'
import { useT } from './typed'

const TEXTS = 'userProfile:profile.addDependent.identity'
const FIELDS = ['firstName', 'lastName'] as const

export type FullName = Record<(typeof FIELDS)[number], string>

interface Props extends Partial<FullName> {
  sex?: Sex
  /** Gets the names without blanks around them. */
  onSubmit(name: FullName): void
}

const isEmpty = (name: string) => !requiredField(name)

export function NamePage({ sex, firstName = '', lastName = '', onSubmit }: Props) {
  const t = useT()
  const form = useForm({
    initialValues: { firstName, lastName },
    rules: { firstName: isEmpty, lastName: isEmpty },
    onSubmit: (typed) => onSubmit({ firstName: typed.firstName.trim(), lastName: typed.lastName.trim() }),
  })
  return (
    <StepPage
      emoji="⭐"
      title={t(`${TEXTS}.title`)}
      footer={
        <Button disabled={!form.isValid} onPress={form.submit}>
          {t('userProfile:profile.addDependent.continueForm')}
        </Button>
      }
    >
      <VStack gap="$px16">
        {FIELDS.map((name) => (
          <TextInput
            key={name}
            {...form.text(name)}
            label={t(`${TEXTS}.${name}`)}
            placeholder={t(`${TEXTS}.${name}Placeholder`, { context: sex })}
            autoCapitalize="words"
            autoComplete="off"
            autoCorrect={false}
            clearButtonMode="while-editing"
          />
        ))}
      </VStack>
    </StepPage>
  )
}
