import { useEffect } from 'react'
import { hospitalizationAccidentCircumstances } from '@/api-sdk/be/records/hospitalization'
import { Button, SelectInput, TextArea } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { useHospitalStep } from './context'
import { MAX_WRITTEN } from './steps'

export default function HospitalDiseaseDescriptionScreen() {
  const t = useT()
  const { answers, keep, goOn } = useHospitalStep()
  const { hospitalizationDeclarationType: type = 'disease', accidentCircumstance, description = '' } = answers
  // A declaration has no other place for them.
  const expectsComplications = type === 'child_birth' && answers.hasChildbirthComplication
  const form = useForm({
    initialValues: { accidentCircumstance, description },
    rules: { description: (text) => !text.trim() },
    onSubmit: (values) => goOn({ ...values, description: values.description.trim() }),
  })

  const keepWritten = useLatest(() => keep(form.values))
  useEffect(() => () => keepWritten.current(), [keepWritten])

  const next = (
    <Button size="lg" disabled={!form.isValid} onPress={form.submit}>
      {t('app:hospital.diseaseDescription.next')}
    </Button>
  )
  return (
    <StepPage
      title={t(`app:hospital.diseaseDescription.title.${type}`)}
      subtitle={t(`app:hospital.diseaseDescription.${expectsComplications ? 'complications' : 'label'}`)}
      footer={next}
    >
      {type === 'accident' && (
        <SelectInput
          {...form.field('accidentCircumstance')}
          label={t('app:hospital.diseaseDescription.accidentCircumstance.question')}
          placeholder={t('app:hospital.diseaseDescription.accidentCircumstance.placeholder')}
          // Without it, whoever only looks at an iPhone's wheel would declare an accident at work.
          iOSOnlySaveButtonLabel={t('app:cta.done')}
          items={hospitalizationAccidentCircumstances.map((value) => ({
            value,
            label: t(`app:hospital.diseaseDescription.accidentCircumstance.${value}`),
          }))}
        />
      )}
      <TextArea
        {...form.field('description')}
        label={t('app:hospital.diseaseDescription.subTitle')}
        placeholder={t(`app:hospital.diseaseDescription.placeholder.${type}`)}
        maxLength={MAX_WRITTEN}
        minHeight={120}
      />
    </StepPage>
  )
}
