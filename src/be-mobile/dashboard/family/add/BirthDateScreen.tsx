import { useDependentsQuery } from '@/api-sdk/be/family'
import { listedSoFar } from '@/api-sdk/core'
import { BirthDatePage } from '@/shared/common-mobile/family/adding/BirthDatePage'
import { useAnswers } from './context'
import { asKnown, birthDateRule } from './steps'
import { useGoOnWithPerson } from './useGoOnWithPerson'

export default function BirthDateScreen() {
  const [answers] = useAnswers()
  const goOn = useGoOnWithPerson()
  const known = listedSoFar(useDependentsQuery({ includeAllPolicies: true }).data)
  const { type, sex: gender = null, firstName = '', lastName = '' } = answers
  return (
    <BirthDatePage
      firstName={firstName}
      birthDate={answers.birthDate}
      rule={birthDateRule(answers)}
      isLast={Boolean(answers.slot)}
      onSubmit={(birthDate) => goOn(asKnown({ type, gender, firstName, lastName, birthDate }, known))}
    />
  )
}
