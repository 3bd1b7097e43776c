import type { LinkedDependent } from '@/api-sdk/be/records/linking'
import { showToast } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useBeNavigation, useT } from '../../../typed'
import { isAssigned } from '../flexben/entries'
import { useFlexbenDependentLinkingState } from '../flexben/useFlexbenDependentLinkingState'
import { useAnswers } from './context'
import { afterPerson } from './steps'

/** Ends the questions: the person goes to the confirmation, or onto the cover that they were meant for. */
export function useGoOnWithPerson() {
  const t = useT()
  const navigation = useBeNavigation()
  const [answers, setAnswers] = useAnswers()
  const linking = useFlexbenDependentLinkingState()

  return (person: LinkedDependent) => {
    // A second press comes while the screen is closing.
    if (!navigation.isFocused()) return
    const { userId, firstName, lastName, birthDate } = person
    if (!answers.slot)
      setAnswers({ ...answers, userId, firstName, lastName, birthDate: birthDate ?? undefined })
    else if (!isAssigned(linking.entries, person)) linking.assign(answers.slot, person)
    else {
      Logger.warn(`Dependent with user id ${userId} already added to a coverage state`)
      const message = t('app:profile.addDependent.identity.flexbenDependentLinkingError')
      showToast({ variant: 'negative', message, duration: 3000 })
    }
    navigation.navigate(afterPerson(answers))
  }
}
