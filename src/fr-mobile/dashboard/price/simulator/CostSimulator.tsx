import type { PricingInputField } from '@/api-sdk/fr/insurance/healthPricing'
import {
  Button,
  HeadingNext,
  ParagraphNext,
  SelectInput,
  SwitchNext,
  Text,
  TextInput,
  VStack,
} from '@/design-system'
import { readCents } from '@/foundation/money'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useT } from '../../../typed'
import { ChildrenFields } from './ChildrenFields'
import { getInitialFields, processData, type SimulationParameters } from './simulatorFields'

const TEXTS = 'frShared:costs.memberDisplay.costSimulator'
const [LEAST_AGE, GREATEST_AGE] = [16, 120]

interface Props {
  /** What the price depends on: each has a field. */
  fields: PricingInputField[]
  onSubmit(parameters: SimulationParameters): void
  onCompareOptions(): void
}

/** Another family, salary or level of cover to try. */
export function CostSimulator({ fields, onSubmit, onCompareOptions }: Props) {
  const t = useT()
  const inputOf = (type: string) => fields.find(({ fieldType }) => fieldType === type)
  // Where the price doesn't follow the age, nobody's is asked for.
  const followsAge = Boolean(inputOf('primary_age'))

  const ageProblem = (typed: string) => {
    const age = /^\d+$/.test(typed.trim()) ? Number(typed) : NaN
    return (
      !(age >= LEAST_AGE && age <= GREATEST_AGE) &&
      t(`${TEXTS}.invalidAge`, { least: LEAST_AGE, greatest: GREATEST_AGE })
    )
  }
  const form = useForm({
    initialValues: getInitialFields(fields),
    rules: {
      monthlySalary: (typed) =>
        typed.trim() !== '' && readCents(typed) === null && t(`${TEXTS}.invalidSalary`),
      primaryAge: (typed) => followsAge && ageProblem(typed),
      partnerAge: (typed, { hasPartner }) => followsAge && hasPartner && ageProblem(typed),
    },
    onSubmit: (typed) => onSubmit(processData(typed, fields)),
  })
  const { hasPartner, isAlsaceMoselle } = form.values
  const optionNames = inputOf('option')?.optionNames ?? []

  return (
    <VStack gap="$px16">
      <VStack gap="$px4">
        <HeadingNext level="h2" size="sm">
          {t(`${TEXTS}.title`)}
        </HeadingNext>
        <ParagraphNext color="$grey700">{t(`${TEXTS}.disclaimer`)}</ParagraphNext>
      </VStack>
      {inputOf('monthly_salary') && (
        <TextInput
          {...form.text('monthlySalary')}
          label={t(`${TEXTS}.fields.monthly_salary.label`)}
          inputMode="decimal"
          suffix={<Text color="grey700">€</Text>}
        />
      )}
      {followsAge && (
        <TextInput
          {...form.text('primaryAge')}
          label={t(`${TEXTS}.fields.primary_age.label`)}
          inputMode="numeric"
          suffix={<Text color="grey700">{t(`${TEXTS}.fields.primary_age.unit`)}</Text>}
        />
      )}
      {inputOf('retirement_year') && (
        <TextInput
          {...form.text('retirementYear')}
          label={t(`${TEXTS}.fields.retirement_year.label`)}
          inputMode="numeric"
          placeholder="2024"
        />
      )}
      {inputOf('option') && (
        <SelectInput
          {...form.field('optionName')}
          label={t(`${TEXTS}.fields.coverage_level.label`)}
          items={[
            { value: '', label: t(`${TEXTS}.fields.coverage_level.base_only_choice`) },
            ...optionNames.map((name) => ({
              value: name,
              label: t(`${TEXTS}.fields.coverage_level.base_and_option_choice`, { optionName: name }),
            })),
          ]}
          helpText={t(`${TEXTS}.fields.coverage_level.compare_options_link`)}
          onHelpTextPress={onCompareOptions}
        />
      )}
      {inputOf('partner_age') && (
        <SwitchNext
          reversed
          label={t(`${TEXTS}.fields.partner_age.label`)}
          checked={hasPartner}
          onChange={(checked) => form.set({ hasPartner: checked })}
        />
      )}
      {followsAge && hasPartner && (
        <TextInput
          {...form.text('partnerAge')}
          label={t(`${TEXTS}.fields.partner_age.label_age`)}
          inputMode="numeric"
          suffix={<Text color="grey700">{t(`${TEXTS}.fields.partner_age.unit`)}</Text>}
        />
      )}
      <ChildrenFields
        input={inputOf('children_age')}
        counts={form.values.childrenCounts}
        onChange={(childrenCounts) => form.set({ childrenCounts })}
      />
      {inputOf('alsace_moselle') && (
        <SwitchNext
          reversed
          label={t(`${TEXTS}.fields.alsace_moselle.label`)}
          checked={isAlsaceMoselle}
          onChange={(checked) => form.set({ isAlsaceMoselle: checked })}
        />
      )}
      <Button size="lg" onPress={form.submit}>
        {t(`${TEXTS}.cta`)}
      </Button>
    </VStack>
  )
}
