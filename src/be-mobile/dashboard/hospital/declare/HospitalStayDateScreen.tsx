/*
 * Asks for the day of the stay, starting from the earlier answer or else from today. The form
 * holds the day, and both its rule and the contact link compare it with the same today, so a day
 * that is refused as too long ago also brings a way to reach support. The button and the keyboard
 * submit the same form, which hands the day to goOn.
 */
import { Keyboard } from 'react-native'
import { Button, DateInput } from '@/design-system'
import { useToday } from '@/foundation/today'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { isTooLongAgo } from '../../../member/stays'
import { ContactUsLink } from '../../../support/ContactUsLink'
import { useT } from '../../../typed'
import { useHospitalStep } from './context'

export default function HospitalStayDateScreen() {
  const t = useT()
  const today = useToday()
  const { answers, dependentName, goOn } = useHospitalStep()
  const form = useForm<{ plannedDate?: string | null }>({
    initialValues: { plannedDate: answers.plannedDate ?? today },
    rules: {
      // An empty day gets its own message. On 20 December, the 10th gives false, so no error, and
      // the 9th gives the error for a past day.
      plannedDate: (day) =>
        day ? isTooLongAgo(day, today) && t('app:errorDateInThePast') : t('app:hospitalStayDateInvalid'),
    },
    onSubmit({ plannedDate }) {
      Keyboard.dismiss()
      if (plannedDate) goOn({ plannedDate })
    },
  })

  // Only undefined disables the button. With null it can still be pressed, and the rule has a
  // message for that.
  const chosen = form.values.plannedDate
  const next = (
    <Button size="lg" disabled={chosen === undefined} onPress={form.submit}>
      {t('app:hospitalStayDateButton')}
    </Button>
  )
  return (
    <StepPage
      title={
        dependentName
          ? t('app:hospitalStayDateTitleDependent', { dependentName })
          : t('app:hospitalStayDateTitle')
      }
      footer={next}
    >
      <DateInput
        {...form.date('plannedDate')}
        label={t('app:hospitalStayDateLabel')}
        placeholder={t('app:hospitalStayDatePlaceholder')}
        onSubmitEditing={form.submit}
      />
      {chosen && isTooLongAgo(chosen, today) ? (
        <ContactUsLink
          title={t('app:hospitalization.question')}
          careContext={{ dependent_id: answers.dependent?.user.id }}
        />
      ) : null}
    </StepPage>
  )
}
