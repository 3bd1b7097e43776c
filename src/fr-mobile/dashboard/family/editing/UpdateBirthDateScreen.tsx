import { useUpdateUserMutation } from '@/api-sdk/fr/profile/user'
import { formatDate } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { LabeledDatePicker } from '@/shared/common-mobile/forms/LabeledDatePicker'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { FormPage } from '@/shared/common-mobile/personal-info/FormPage'
import { save } from '@/shared/common-mobile/personal-info/save'
import { useT } from '../../../typed'
import type { PersonProps } from '../WithPerson'
import { birthDateProblem } from './birthDateProblem'
import { editingScreen } from './editingScreen'

export default editingScreen(UpdateBirthDate)

function UpdateBirthDate({ person }: PersonProps) {
  const t = useT()
  const today = useToday()
  const close = useCloseScreen()
  const { mutateAsync: updateUser } = useUpdateUserMutation()
  const { userId, insuranceProfileId } = person
  const form = useForm({
    initialValues: { birthDate: person.birthDate ?? null },
    areStored: true,
    rules: {
      birthDate(day) {
        const problem = birthDateProblem(person, day)
        return problem && t(`app:updateBirthDateScreen.error.${problem}`)
      },
    },
    onSubmit: (data) => save('birth date', updateUser({ userId, insuranceProfileId, data }), close),
  })
  const { birthDate } = form.values
  const error = form.errorOf('birthDate')

  return (
    <FormPage
      title={t('app:updateBirthDateScreen.title')}
      // A picker is never left, so it is the press that brings its message.
      form={{ ...form, isValid: !error }}
      isSaveWanted={Boolean(birthDate) && birthDate !== person.birthDate}
      onSaved={close}
      failureMessage={t('frShared:apiError.unknownError')}
    >
      <LabeledDatePicker
        label={t('app:updateBirthDateScreen.datePicker.title')}
        // Without a date the picker would report today as if it had been chosen.
        date={birthDate ?? today}
        error={error}
        onChange={(date) => form.set({ birthDate: formatDate(date, 'yyyy-mm-dd') })}
      />
    </FormPage>
  )
}
