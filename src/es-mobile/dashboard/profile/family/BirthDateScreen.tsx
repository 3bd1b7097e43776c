import { BirthDatePage } from '@/shared/common-mobile/family/adding/BirthDatePage'
import { getAge } from '@/foundation/dates'
import type { EsScreen } from '../../../typed'
import { useAnswers } from './context'
import { afterBirthDate, birthDateRule } from './steps'

export default function BirthDateScreen({ navigation }: EsScreen<'AddDependentBirthDate'>) {
  const [answers, setAnswers] = useAnswers()
  return (
    <BirthDatePage
      firstName={answers.firstName}
      birthDate={answers.birthDate}
      rule={birthDateRule(answers)}
      ageOf={getAge}
      onSubmit={(birthDate) => {
        setAnswers({ ...answers, birthDate })
        navigation.navigate(afterBirthDate(answers))
      }}
    />
  )
}
