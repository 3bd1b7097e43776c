import { NamePage } from '@/shared/common-mobile/family/adding/NamePage'
import type { EsScreen } from '../../../typed'
import { useAnswers } from './context'

export default function NameScreen({ navigation }: EsScreen<'AddDependentName'>) {
  const [answers, setAnswers] = useAnswers()
  return (
    <NamePage
      sex={answers.sex}
      firstName={answers.firstName}
      lastName={answers.lastName}
      onSubmit={(name) => {
        setAnswers({ ...answers, ...name })
        navigation.navigate('AddDependentBirthDate')
      }}
    />
  )
}
