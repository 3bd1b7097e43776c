import { BirthDatePage } from '@/shared/common-mobile/family/adding/BirthDatePage'
import { useAnswers } from './context'
import { birthDateRule } from './steps'
import { useGoOnWithPerson } from './useGoOnWithPerson'

export default function BirthDateScreen() {
  const [answers] = useAnswers()
  const goOn = useGoOnWithPerson()
  const { type, sex: gender = null, firstName = '', lastName = '' } = answers
  return (
    <BirthDatePage
      firstName={firstName}
      birthDate={answers.birthDate}
      rule={birthDateRule(answers)}
      isLast={Boolean(answers.slot)}
      onSubmit={(birthDate) => goOn({ type, gender, firstName, lastName, birthDate })}
    />
  )
}
