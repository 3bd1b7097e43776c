import { GenderPage } from '@/shared/common-mobile/family/adding/GenderOptions'
import type { EsScreen } from '../../../typed'
import { useAnswers } from './context'

export default function GenderScreen({ navigation }: EsScreen<'AddDependentGender'>) {
  const [answers, setAnswers] = useAnswers()
  return (
    <GenderPage
      isChild={answers.type === 'child'}
      onSelect={(sex) => {
        setAnswers({ ...answers, sex })
        navigation.navigate('AddDependentName')
      }}
    />
  )
}
